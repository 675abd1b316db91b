import { BackEndErrorEnum, withOverlay, type Answer } from '@/backend'
import { getReasonErrorMessage } from '@/core/backendError'
import { contactHotline } from '@/core/constants'
import { callNumber } from '@/core/links'
import {
  globalGoBack,
  navigationRef,
  navigationToOneDevice,
  resetNavigation,
  ScreenEnum,
} from '@/core/navigation'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'

/**
 * Asks the backend while the app is covered. A request refused offline has had its toast; to the screen it is an
 * answer that says nothing.
 */
export async function ask<Data>(call: () => Promise<Answer<Data>>): Promise<Answer<Data>> {
  try {
    return await withOverlay(call)
  } catch (failure) {
    if (failure) throw failure
    return {}
  }
}

/** Back one screen. Some steps let nobody return to the one before; from there it is back to the start. */
export function stepBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) globalGoBack()
  else resetNavigation(ScreenEnum.LogIn)
}

export const codeOf = ({ error }: Answer) => error?.error?.code ?? error?.error?.status

const SERVER_FAULT = 500

/** Whether the backend itself said no. A fault on the way says nothing about what was sent. */
export const isRefusal = (answer: Answer) => (codeOf(answer) ?? SERVER_FAULT) < SERVER_FAULT

/** The account lives on another phone. Answers whether that was the refusal, and shows the way out. */
export function leadToOneDevice({ error }: Answer) {
  const isBoundElsewhere = getReasonErrorMessage(error?.error?.errors) === BackEndErrorEnum.ENTITY_EXISTED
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
