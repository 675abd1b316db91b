import { handleBackendError } from './errors'
import { getReasonErrorMessage } from './errors/firstReason'
import { callHotline } from '@/core/links'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'

import type { Answer } from './http/answer'

/** Codes of refusals that mean something to a screen. */
export const RefusalCode = { BadRequest: 400, Unauthorized: 401, NotFound: 404, Conflict: 409, TooMany: 429 }

const SERVER_FAULT = 500

export const codeOf = ({ error }: Answer) => error?.error?.code ?? error?.error?.status

export const reasonOf = ({ error }: Answer) => getReasonErrorMessage(error?.error?.errors)

/** Whether the backend itself said no. A fault on the way says nothing about what was sent. */
export const isRefusal = (answer: Answer) => (codeOf(answer) ?? SERVER_FAULT) < SERVER_FAULT

const NOT_NOW: readonly unknown[] = [RefusalCode.Unauthorized, RefusalCode.TooMany]

/** The same for a question: a refusal that is about who asks, or how often, is no answer to it. */
export const isDenial = (answer: Answer) => isRefusal(answer) && !NOT_NOW.includes(codeOf(answer))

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

/**
 * The same by the code of the refusal, unless there are better words. An answer without an error has been told of, as
 * when the phone is offline, and so have some faults.
 */
export function showRefusal(answer: Answer, text = I18n.getString(`error${codeOf(answer)}`)) {
  if (answer.error && !answer.error.isTold) showSystemError(text)
}

/** For what should have succeeded: an answer that doesn't say so is a failure without a reason. */
export function showFailure(answer: Answer, text?: string) {
  if (answer.data) showSystemError(text)
  else showRefusal(answer, text)
}

/** The same where some reasons have a dialog or a page of their own. */
export function reactToFailure(answer: Answer, urlRequest?: string) {
  if (answer.error?.isTold) return
  if (!handleBackendError(answer.error?.error?.errors, urlRequest)) showFailure(answer)
}
