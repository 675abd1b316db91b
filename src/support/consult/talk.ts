import type { LineEvent } from '@/platform/calls'

/** How far a call is. `over`: ended in good order. */
export type Talk = 'starting' | 'connecting' | 'ringing' | 'talking' | 'over' | 'failed'

/** What the user does to a call. */
type Press = 'begin' | 'decline'

/** A call fails when nobody has answered; whoever ends a talk ends it well. */
export function follow(talk: Talk, event: LineEvent | Press): Talk {
  switch (event) {
    case 'begin':
      return 'starting'
    case 'created':
      return 'connecting'
    case 'ringing':
      return 'ringing'
    case 'answered':
      return 'talking'
    case 'decline':
      return 'over'
    case 'lost':
    case 'ended':
      return talk === 'talking' || talk === 'over' ? 'over' : 'failed'
  }
}

const twoDigits = (count: number) => String(count).padStart(2, '0')

/** As on a clock that never begins anew: "100:05". */
export const talkTime = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
