import { createContext, use } from 'react'
import { Platform } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

import { fit, IS_WINDOW_LOW, Sizes } from '@/theme'

/** Android lets the keyboard cover the screen; an iPhone tells a scroll view how far. */
export const IS_UNDER_KEYBOARD = Platform.OS === 'android'

/** How much of the screen a bar of the app covers at the foot, the phone's own edge with it. */
export const CoveredFoot = createContext(0)
/** How far a button reaches up that floats over the foot of the screen. */
export const FloatingButton = createContext(0)

/** An iPhone always tells how high its status line is; a browser has none, and only leaves some air. */
const LEAST_TOP = Platform.select({ ios: 0, web: IS_WINDOW_LOW ? Sizes.Regular : 30, default: 30 })

/** What the phone itself covers, also of what lies over all screens: its status line and its buttons. */
export function usePhoneEdges() {
  const phone = use(SafeAreaInsetsContext)
  return { top: Math.max(phone?.top ?? 0, LEAST_TOP), bottom: phone?.bottom ?? 0 }
}

/**
 * What is covered where the caller stands: the same, and on a tab the app's tab bar. The app draws behind all of it,
 * so whatever is to be seen or pressed there keeps this distance.
 */
export function useEdges() {
  const phone = usePhoneEdges()
  const foot = use(CoveredFoot)
  return { top: phone.top, bottom: foot || phone.bottom }
}

/** What a page leaves free below its last line, so that it can be scrolled clear of everything that lies there. */
export function useLastLine() {
  const button = use(FloatingButton)
  return Math.max(fit(64), useEdges().bottom + Sizes.Wide, button && button + Sizes.Regular)
}
