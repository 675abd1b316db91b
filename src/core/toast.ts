import { useSyncExternalStore } from 'react'

import { createListeners } from '@/platform/listeners'
import { readOut } from '@/platform/readOut'

import { DELAY_2_SECOND } from './constants'
import { onSessionEnd } from './session'

export const ToastEnum = {
  SignUpToast: 'SignUpToast',
  AddedWishlist: 'AddedWishlist',
  RemovedWishlistToast: 'RemovedWishlist',
  Warning: 'Warning',
  ErrorSystem: 'ErrorSystem',
  Sussess: 'Sucess',
  AlertClaimRequest: 'AlertClaimRequest',
  RemovePhotoClaim: 'RemovePhotoClaim',
} as const
export type ToastKind = (typeof ToastEnum)[keyof typeof ToastEnum]

export const ToastPositionEnum = { Top: 'top', Bottom: 'bottom' } as const

export interface ToastRequest {
  type: ToastKind
  position: 'top' | 'bottom'
  /** The message. */
  text1: string
  /** The label of the action; pressing it hides the toast. */
  text2?: string
  props?: { onUndoCallback?: () => void }
}

const { subscribe, emit } = createListeners<void>()
let current: ToastRequest | undefined
let timer: ReturnType<typeof setTimeout> | undefined
let shownAt = 0

function set(request: ToastRequest | undefined) {
  clearTimeout(timer)
  current = request
  shownAt = Date.now()
  emit()
}

/** Shows a message for a moment, in place of the one before. */
export function showToast(request: ToastRequest) {
  set(request)
  readOut(request.text1)
  timer = setTimeout(hideToast, DELAY_2_SECOND)
}

/** Makes a way to show messages of a kind at the top of the screen. */
const showAtTop =
  (type: ToastKind) =>
  (text1: string, action: Pick<ToastRequest, 'text2' | 'props'> = {}) =>
    showToast({ type, position: ToastPositionEnum.Top, text1, ...action })
export const showWarning = showAtTop(ToastEnum.Warning)
export const showSuccess = showAtTop(ToastEnum.Sussess)

export const hideToast = () => set(undefined)

/** What is said on the way to a page or a dialog, in milliseconds before it comes, is said there. */
const ON_THE_WAY = 500

/** A message at the foot goes with the page that it speaks of, unless something can still be undone. */
export function leaveToast() {
  const isOfPage = current?.position === ToastPositionEnum.Bottom && Date.now() - shownAt > ON_THE_WAY
  if (isOfPage && !current?.props?.onUndoCallback) hideToast()
}

// What was said to one user says nothing on the screens where the next one signs in.
onSessionEnd(hideToast)

export const getToast = () => current

/** The toast to draw, for whoever draws it. */
export const useToast = () => useSyncExternalStore(subscribe, getToast, getToast)
