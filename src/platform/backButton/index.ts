import type { Unsubscribe } from '../listeners'

/** The phone's own back button; a listener that answers true has dealt with the press. A browser has none. */
export const subscribeToBackButton =
  (_listener: () => boolean): Unsubscribe =>
  () => {}

/** Where an app may close itself. */
export const closeApp = () => {}
