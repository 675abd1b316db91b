import type { Unsubscribe } from '../listeners'

/** Draws the page smaller in a window that has become narrower than it, as when a phone is turned. */
export function keepPageWidth(width: number): Unsubscribe {
  function fit() {
    const view = visualViewport
    // Not what two fingers make of it.
    const room = view ? view.width * view.scale : innerWidth
    document.documentElement.style.zoom = String(Math.min(1, room / width))
  }
  addEventListener('resize', fit)
  return () => removeEventListener('resize', fit)
}
