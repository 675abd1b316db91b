import type { Scrolling } from './types'

export type * from './types'

/** Phones leave a list where it is. */
export const scrolling: Scrolling = { remind: () => {} }
