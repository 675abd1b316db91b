import type { Unsubscribe } from '../listeners'

/** On a phone the keyboard stays with the screen that came last. */
export const keepFocus = (): Unsubscribe => () => {}
