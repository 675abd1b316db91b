import type { Unsubscribe } from '../listeners'

/** Calls the listener whenever the phone is shaken. Nothing reads the phone's motion yet. */
export const subscribeToShake =
  (_listener: () => void): Unsubscribe =>
  () => {}
