import type { Scrolling } from './types'

export type * from './types'

// A browser tells a hidden list that it stands at its top, and keeps to itself that it comes back further down.
export const scrolling: Scrolling = {
  remind: (node) => void (node instanceof HTMLElement && node.dispatchEvent(new Event('scroll'))),
}
