/*
 * Passes hardware back presses to listeners, where true stops the default action, and exits the
 * app on request.
 */
import { BackHandler } from 'react-native'

import type { Unsubscribe } from '../listeners'

export function subscribeToBackButton(listener: () => boolean): Unsubscribe {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}

export const closeApp = () => BackHandler.exitApp()
