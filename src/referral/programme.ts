import { answerOf, ask, handleBackendError, http, MGMFlowEnum, pathTo, type Answer } from '@/backend'
import { settings } from '@/core/settings'

export const ReferralProgramStageEnum = {
  ReferralRegistrationStage: 'REFERRAL_REGISTRATION_STAGE',
  ReferralPurchasingStage: 'REFERRAL_PURCHASING_STAGE',
} as const

export const ReferralProgramStatusEnum = { Created: 'CREATED', Completed: 'COMPLETED' } as const

export interface ReferralStage {
  id: string | number
  name: string
  status: string
  created?: string
  /** When the friend was last reminded of it. */
  notifyAt?: string | null
}

/** A friend who came by the user's code. */
export interface Invitation {
  referralName?: string
  referralMobileNumber?: string
  created?: string
  stages?: ReferralStage[] | null
}

export interface ReferralProgram {
  referrerData?: {
    referralCode?: string
    sharedCount?: number
    purchaseCount?: number
    rewardCount?: number
  } | null
  referralData: Invitation[]
}

const DAY = 86_400_000

/** The backend's times are in UTC, whether they say so or not. */
const momentOf = (text: string) => Date.parse(/Z$|[+-]\d\d:?\d\d$/.test(text) ? text : `${text}Z`)

/** The step that a friend may be reminded of: an open one, once a day. */
export const stageToNudge = ({ stages }: Invitation, now = Date.now()) =>
  stages?.find(
    ({ status, notifyAt }) =>
      status === ReferralProgramStatusEnum.Created && (!notifyAt || momentOf(notifyAt) + DAY < now),
  )

export const MGMFlowService = {
  async getReferralProgram() {
    const answer = await ask(async () =>
      answerOf(await http.user.get<Answer<ReferralProgram>>(MGMFlowEnum.ReferralProgram), {
        like: { referralData: [] },
        lists: { referralData: [{ stages: [{}] }] },
      }),
    )
    if (answer.error) handleBackendError(answer.error.error?.errors)
    return answer.data
  },
  setNotification: (stageId: string | number) =>
    ask(async () =>
      answerOf(await http.user.get<Answer<object>>(pathTo(MGMFlowEnum.Notification, String(stageId)))),
    ),
}

const put = (text: string, place: string, value: string) => text.replace(place, () => value)

/** What a friend is sent: the published words with the link and the code. */
export function invitationText(words: string, code = '') {
  const link = put(settings.REFERRAL_PROGRAM_LINK, 'referralCode=n', `referralCode=${code}`)
  return put(put(words, '[deepLink]', link), '[referralCode]', code)
}
