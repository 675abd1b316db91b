import { BackEndErrorEnum, type Answer } from '@/backend'
import { getReasonErrorMessage } from '@/core/backendError'
import { contactHotline } from '@/core/constants'
import { callNumber } from '@/core/links'
import { navigationToOneDevice } from '@/core/navigation'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n, type TextKey } from '@/i18n'

/** Codes of refusals that mean something to a screen. */
export const RefusalCode = { BadRequest: 400, Unauthorized: 401, NotFound: 404, Conflict: 409, TooMany: 429 }

const SERVER_FAULT = 500

export const codeOf = ({ error }: Answer) => error?.error?.code ?? error?.error?.status

export const reasonOf = ({ error }: Answer) => getReasonErrorMessage(error?.error?.errors)

/** Whether the backend itself said no. A fault on the way says nothing about what was sent. */
export const isRefusal = (answer: Answer) => (codeOf(answer) ?? SERVER_FAULT) < SERVER_FAULT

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

const callHotline = () => void callNumber(contactHotline)

/** For refusals that a screen has no words of its own for. */
export function showSystemError(text = I18n.sorrySomethingWrong) {
  showToast({
    type: ToastEnum.ErrorSystem,
    position: ToastPositionEnum.Top,
    text1: text,
    text2: I18n.contact,
    props: { onUndoCallback: callHotline },
  })
}

/** The same by the code of the refusal. An answer without one came from nowhere, and nothing is said. */
export function showRefusal(answer: Answer) {
  const code = codeOf(answer)
  if (code) showSystemError(I18n.getString(`error${code}`))
}
