import { BackEndErrorEnum, OfflineSettingService, reasonOf, type Answer } from '@/backend'
import { navigationToLogIn, navigationToOneDevice } from '@/core/navigation'
import { I18n, type TextKey } from '@/i18n'

/** After too many wrong one-time codes even the right one is refused for a while. */
export const isAfterTooMany = (answer: Answer) =>
  reasonOf(answer) === BackEndErrorEnum.EXCEED_CODE_VERIFICATION_TRIES_LIMIT

/** What is wrong with a one-time code that was refused. */
export const faultOfCode = (answer: Answer): TextKey =>
  isAfterTooMany(answer) ? 'youHaveExceededTheMaximumNumberOfFailedAttempts' : 'wrongOtpPleaseTryAgain'

function leaveOldNumber() {
  navigationToLogIn()
  // Last, since popups go with the screens that they lie over.
  OfflineSettingService.showWarningHotlineError({ isShow: true, title: I18n.thisNumberNoLongerSignsIn })
}

const waysOut: Partial<Record<string, () => void>> = {
  /** The account lives on another phone. */
  [BackEndErrorEnum.ENTITY_EXISTED]: navigationToOneDevice,
  /** The account has got another number, told on another phone. */
  [BackEndErrorEnum.USER_NOT_EXIST]: leaveOldNumber,
}

/** After some refusals the user can't sign in here. Answers whether it was one of them, and shows the way out. */
export function leadOut(answer: Answer) {
  const lead = waysOut[reasonOf(answer)]
  lead?.()
  return !!lead
}
