import type { Unsubscribe } from '../listeners'

/** Hands over the text of a message that carries a one-time code. No reader is built in yet: the user types. */
export const subscribeToSmsCode =
  (_listener: (message: string) => void): Unsubscribe =>
  () => {}
