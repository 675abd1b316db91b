export interface Tap {
  /** In milliseconds, of whatever clock. */
  time: number
  x: number
  y: number
}

/** The longest time between its two halves, in milliseconds. */
const PAUSE = 400
/** How far apart a finger hits the same spot twice. */
const SPREAD = 24

/**
 * What a press brings is there before a double tap is over. Its second half is meant for what the first one was, and
 * never for what has come in that one's place.
 */
export const isSecondHalf = (tap: Tap, first: Tap) =>
  tap.time - first.time < PAUSE && Math.hypot(tap.x - first.x, tap.y - first.y) < SPREAD
