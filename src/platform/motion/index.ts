import type { Unsubscribe } from '../listeners'

const wish = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)')

/** Whether the user wants things to move as little as possible. */
export const motion = {
  isReduced: () => wish?.matches ?? false,
  subscribe(listener: () => void): Unsubscribe {
    wish?.addEventListener('change', listener)
    return () => wish?.removeEventListener('change', listener)
  },
}
