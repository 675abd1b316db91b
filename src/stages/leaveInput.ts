import { Keyboard } from 'react-native'

import { DELAY_SHOW_MODAL } from '@/core/constants'

/** Leaves the input that is being typed in. A phone takes a moment until it has handed over its text. */
export async function leaveInput() {
  const isTyping = Keyboard.isVisible()
  Keyboard.dismiss()
  if (isTyping) await new Promise((resolve) => setTimeout(resolve, DELAY_SHOW_MODAL))
}
