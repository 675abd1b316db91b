import { appLangs } from '@/core/constants'
import type { RouteName } from '@/core/navigation'
import type { JourneyPlan } from '@/core/plans'

/**
 * How long a field lives:
 * - `device`: kept for good;
 * - `user`: kept until the user's session is cleared;
 * - `moment`: tells of the device right now, gone after a restart;
 * - `run`: tells what is on the screen, gone after a restart and when the session is cleared;
 * - `visit`: like `run`, and also back to its first value each time the start-up screen shows.
 */
type Life = 'device' | 'user' | 'moment' | 'run' | 'visit'

interface Field<Value> {
  first: Value
  life: Life
  /** The member that shows the popup: lowered after a restart, while the answers beside it stay. */
  shownBy?: keyof NonNullable<Value>
}

const kept =
  (life: Life) =>
  <Value>(first: Value, shownBy?: keyof NonNullable<Value>): Field<Value> => ({ first, life, shownBy })
const device = kept('device')
const user = kept('user')
const moment = kept('moment')
const run = kept('run')
const visit = kept('visit')

type Data = Record<string, unknown>
interface Notice {
  isShow: boolean
  title: string
  actionButtonText?: string
}
const noNotice: Notice = { isShow: false, title: '' }

export const ClaimQuestionTypeEnum = {
  AccidentClaim: 'accidentClaim',
  IllnessOrDisease: 'illnessOrDisease',
  Maternity: 'maternity',
} as const

export interface Language {
  langCode: 'en' | 'vi'
  name: string
}

export const fields = {
  // language and first launch
  currentLang: device<Language>({ langCode: 'vi', name: 'VIE' }),
  langs: moment<readonly Language[]>(appLangs),
  isAppFirstLaunched: device(true),

  // sign-up, guests and welcomes
  pincode: run(''),
  base64SocialNetworkImage: user<string | undefined>(undefined),
  conversionData: device<Data | undefined>(undefined),
  lastSessionState: user<{ data: JourneyPlan; from: string } | undefined>(undefined),
  isFirstClickHomeScreenByGuestMode: device(false),
  isWelcomeFromDravik: user<boolean | undefined>(undefined),
  popupEmployeeCare: user({ isShowPopup: false, companyName: '' }, 'isShowPopup'),

  // remote values, test overrides
  remoteConfig: device<Record<string, { _value: string }> | undefined>(undefined),
  isForceUpdate: moment(false),
  isInternalTester: device(false),
  debugBaseUrl: device<string | undefined>(undefined),
  debugSecret: device<string | undefined>(undefined),

  // app-wide overlays and alerts
  isShowGlobalLoading: visit(false),
  showingGlobalLoadingMoreAttribute: visit<string | undefined>(undefined),
  isShowSomethingWrong: run(false),
  isShowingUnderConstruction: visit<{
    isShowPopupUnderComntruction: boolean
    title?: string
    subTitle?: string
  }>({ isShowPopupUnderComntruction: false }),
  showErrorMessage: run<Notice & { reason?: string }>(noNotice),
  showErrorContactHotline: run(noNotice),
  isPopupDecreeConsent: visit<boolean | undefined>(false),

  // photo capture
  isShowWarningAccessCamera: run(false),

  // enrolment journey
  showPopupChangeNIDMessage: run(noNotice),
  warningKyc: run<{ isShowWarningKyc: boolean; kycType?: string; isForClaim?: boolean }>({
    isShowWarningKyc: false,
  }),
  hPVTransactionId: user<{ transactionId: string; count: number }[]>([]),
  riderValidateFailure: run<{ isShowBottomSheetWarning?: boolean; extraData?: Data } | undefined>(undefined),
  popupAdditionalBenefitWarning: run<boolean | undefined>(undefined),
  isShowPopupAlreadyRegistered: run(false),
  isShowGetThisPolicyEmployee: run(false),
  isShowContactHotline: visit(false),

  // vehicles, property and devices
  popupCrackedScreenState: user<
    { isShowPopup?: boolean; proposalNumber?: string; extraData?: object } | undefined
  >(undefined, 'isShowPopup'),

  // renewal, gifts, payment and wallet
  lastRenewalPolicy: user<{ extraData?: Data; from?: RouteName; policy?: object } | undefined>(undefined),
  popupGiftScreen: user(
    {
      visible: false,
      listItemB1G1: [] as unknown[],
      isAllowShow: true,
      isHomeScreen: false,
      isShowRating: false,
    },
    'visible',
  ),
  isShowingBankTransfer: device(false),
  isShowWelcomeWallet: device(false),

  // account, notifications, questions and first views
  faqRecentSearch: user<string[]>([]),
  notificationSetting: device({
    isPolicyStatusNotification: true,
    isPromotionNewsNotification: true,
    isPersonalInformationNotification: true,
  }),
  /** A copy of what the engagement service keeps for the user. */
  appInboxMessage: user({ messages: [] as readonly Data[], tabBarBadge: '0' }),
  isFirstTimeOnAccountManagement: device(true),
  isUsePromotionOnFirstTime: device(false),
  isAtHomeScreenFirstTime: device(false),
}

type Fields = typeof fields
export type FieldName = keyof Fields
export type OfflineSettingState = { [Name in FieldName]: Fields[Name]['first'] }

export const firstValues = Object.fromEntries(
  Object.entries(fields).map(([name, { first }]) => [name, first]),
) as OfflineSettingState

export const fieldsWith = (...lives: Life[]) =>
  (Object.keys(fields) as FieldName[]).filter((name) => lives.includes(fields[name].life))
