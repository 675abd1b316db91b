import { BackEndErrorEnum, reasonOf, type Answer } from '@/backend'
import { navigationToOneDevice } from '@/core/navigation'
import type { TextKey } from '@/i18n'

/** What is wrong with a one-time code that was refused. After too many wrong ones even the right one is. */
export const faultOfCode = (answer: Answer): TextKey =>
  reasonOf(answer) === BackEndErrorEnum.EXCEED_CODE_VERIFICATION_TRIES_LIMIT
    ? 'youHaveExceededTheMaximumNumberOfFailedAttempts'
    : 'wrongOtpPleaseTryAgain'

/** The account lives on another phone. Answers whether that was the refusal, and shows the way out. */
export function leadToOneDevice(answer: Answer) {
  const isBoundElsewhere = reasonOf(answer) === BackEndErrorEnum.ENTITY_EXISTED
  if (isBoundElsewhere) navigationToOneDevice()
  return isBoundElsewhere
}
