import type { Notice } from './types'

/** What a call needs besides its sound to go on while the user looks at something else. */
export const background = {
  /** Asks for what the phone wants to allow first; the call goes on whatever the answer is. */
  prepare: async () => {},
  /** Holds a call while the user is elsewhere; answers how to let it go. */
  hold: (_notice: Notice) => () => {},
}
