/*
 * Holds the account menu as data and selects from it the rows that the present state allows. Each
 * row brings its own action and, where it isn't always there, a test of the state. The selector
 * runs all these tests as its inputs and filters the groups by their results, so whoever draws the
 * menu needs to know none of the conditions.
 */
import {
  bellImg,
  deviceManagementImg,
  fileImg,
  headphoneImg,
  heartImg,
  mobileAndroidImg,
  passwordImg,
  shieldCheckImg,
  signOutImg,
  translateImg,
  usersImg,
} from '@/assets/image/account'
import { alertClaimIconOrange } from '@/assets/image/icon-progress-claim'
import { accountRefundIcon } from '@/assets/image/refund'
import { loadOrTell, OfflineSettingSelector } from '@/backend'
import type { PictureHandle } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { endSession } from '@/core/session'
import { settings } from '@/core/settings'
import { createSelector, RootStore, type RootState } from '@/core/state'
import type { TextKey } from '@/i18n'

interface Row {
  title: TextKey
  icon: PictureHandle
  /** Beside the title. */
  tag?: TextKey
  /**
   * A row without this test is always shown. It runs as an input of the selector, so it may depend
   * on nothing but the state.
   */
  isShown?: (state: RootState) => boolean
  /**
   * The result is `unknown` because some actions give a promise, as `signOut` does, and others
   * whatever the navigation returns.
   */
  open: () => unknown
}

interface Group {
  title: TextKey
  rows: readonly Row[]
}

/**
 * The names under which the paths of a language are stored.
 */
type Document = 'acTnc' | 'tncDetail'

/**
 * Takes the document first and the state later, so that one function serves both the test for
 * showing the row and the press that opens it.
 */
const pathOf = (document: Document) => (state: RootState) => {
  const { langCode } = OfflineSettingSelector.currentLangSelector(state)
  // A language without an entry gives `undefined` instead of throwing, and that hides the row.
  return OfflineSettingSelector.decreeConsentUrlsSelector(state)[langCode]?.[document]
}

/** A published page; there is nothing to press where the language has none. */
const page = (document: Document) => ({
  isShown: (state: RootState) => !!pathOf(document)(state),
  // The state is read at the press and not when the table is built, so the page follows a language
  // chosen in the meantime.
  open: () =>
    globalNavigate(ScreenEnum.InternalWebScreen, {
      addressUrl: `${settings.S3_FRONT_END_RESOURCE}/${pathOf(document)(RootStore.getState())}`,
    }),
})

// Few people need it, and it needs all of the sign-in.
const deleteAccount = async () => (await loadOrTell(() => import('../deletion')))?.startDeletion()

async function signOut() {
  // Unless the question gets a truthy answer, the session stays as it is.
  if (await askUser('LogOutModalComponent')) endSession('clear')
}

/**
 * The selector keeps this order of groups and rows.
 */
const menu: readonly Group[] = [
  {
    title: 'account',
    rows: [
      {
        title: 'changePhoneNumber',
        icon: mobileAndroidImg,
        // The notice screen compares this type with its own enum; a value that it doesn't know
        // would bring up the notice about the information instead.
        open: () => globalNavigate(ScreenEnum.AccountUpdateNotice, { type: 'PhoneNumberUpdateNotice' }),
      },
      {
        title: 'signInMethod',
        icon: passwordImg,
        open: () => globalNavigate(ScreenEnum.AccountUpdateSignInMethod),
      },
      {
        title: 'helpCenter',
        icon: headphoneImg,
        open: () => globalNavigate(ScreenEnum.HelpCenterSetting),
      },
      { title: 'deleteAccount', icon: alertClaimIconOrange, open: deleteAccount },
    ],
  },
  {
    title: 'product',
    rows: [
      { title: 'wishlist', icon: heartImg, open: () => globalNavigate(ScreenEnum.Wishlist) },
      {
        title: 'referralProgramMenu',
        icon: usersImg,
        isShown: OfflineSettingSelector.isDisplayedReferralProgramSelector,
        open: () => globalNavigate(ScreenEnum.ReferralProgramScreen),
      },
      {
        title: 'refund',
        icon: accountRefundIcon,
        tag: 'refundMoreInfo',
        isShown: OfflineSettingSelector.isDisplayedRefundModuleSelector,
        open: () => globalNavigate(ScreenEnum.RefundScreen),
      },
    ],
  },
  {
    title: 'system',
    rows: [
      {
        title: 'notificationSetting',
        icon: bellImg,
        open: () => globalNavigate(ScreenEnum.NotificationSetting),
      },
      { title: 'termsAndCondition', icon: fileImg, ...page('acTnc') },
      { title: 'policyOnSecurityNPersonalDataProtection', icon: shieldCheckImg, ...page('tncDetail') },
      { title: 'language', icon: translateImg, open: () => globalNavigate(ScreenEnum.LanguageSetting) },
      {
        title: 'deviceManagement',
        icon: deviceManagementImg,
        open: () => globalNavigate(ScreenEnum.DeviceManagementScreen),
      },
      { title: 'signOut', icon: signOutImg, open: signOut },
    ],
  },
]

/**
 * A row's place in this flat list is also the place of its test result in `isShown`: `refund`
 * comes after four account rows and two product rows, so its index is 6. `indexOf` compares
 * objects by identity, so the rows here must be the very ones in `menu`. A copy would give -1,
 * find no result and never be shown.
 */
const rows = menu.flatMap((group) => group.rows)

/** What can be opened at present. */
export const selectMenu = createSelector(
  rows.map(({ isShown = () => true }) => isShown),
  (...isShown) =>
    menu.map((group) => ({ ...group, rows: group.rows.filter((row) => isShown[rows.indexOf(row)]) })),
)
