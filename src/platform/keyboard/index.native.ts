import { Keyboard } from 'react-native'

import type { Unsubscribe } from '../listeners'

export function subscribeToKeyboard(listener: (isShown: boolean) => void): Unsubscribe {
  const shown = Keyboard.addListener('keyboardDidShow', () => listener(true))
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(false))
  return () => {
    shown.remove()
    hidden.remove()
  }
}

export const shieldFromKeys =
  (_cover: unknown): Unsubscribe =>
  () => {}
