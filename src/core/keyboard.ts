import { Keyboard } from 'react-native'

import { DELAY_SHOW_MODAL } from './constants'

/** Lets the last input hand over its text before the action reads it. */
export function delayBeforeSubmit(action: () => void) {
  Keyboard.dismiss()
  setTimeout(action, DELAY_SHOW_MODAL)
}
