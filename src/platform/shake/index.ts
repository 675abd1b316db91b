import type { Unsubscribe } from '../listeners'

/** Calls the listener whenever the phone is shaken. A browser window isn't. */
export const subscribeToShake =
  (_listener: () => void): Unsubscribe =>
  () => {}
