import type { Unsubscribe } from '../listeners'

/**
 * Hands over the text of a message that brings a one-time code. Only Android does that; an iPhone offers the code on
 * its keyboard.
 */
export const subscribeToSmsCode =
  (_listener: (message: string) => void): Unsubscribe =>
  () => {}
