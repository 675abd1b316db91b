/*
 * Holds the path of every sign by name and draws the chosen one as a square outline in a single
 * colour. Size scales the whole grid, strips included, so a small sign gets thinner strips unless
 * a wider one is asked for.
 */
import { Platform } from 'react-native'

import { Path, Svg } from '@/platform/svg'
import { Colors, fit } from '@/theme'

/** Strips with round ends on a grid of 24. */
const signs = {
  back: 'M19 12H5M11 6l-6 6 6 6',
  on: 'M5 12h14M13 6l6 6-6 6',
  next: 'M9 5.5l6.5 6.5L9 18.5',
  down: 'M5.5 9l6.5 6.5L18.5 9',
  up: 'M5.5 15L12 8.5l6.5 6.5',
  scroll: 'M8 9.5l4-4 4 4M8 14.5l4 4 4-4',
  sort: 'M8 5v14M4.5 15.5L8 19l3.5-3.5M16 19V5M12.5 8.5L16 5l3.5 3.5',
  filter:
    'M4 7h7M17 7h3M4 17h3M13 17h7M11.4 7a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0 -5.2 0zM7.4 17a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0 -5.2 0z',
  search: 'M4.0 10.8a6.8 6.8 0 1 0 13.6 0a6.8 6.8 0 1 0 -13.6 0zM20 20l-4.3-4.3',
  check: 'M5 12.8l4.6 4.7L19 7',
  cross: 'M6.5 6.5l11 11M17.5 6.5l-11 11',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  wish: 'M12 20.76C-2.1 11.36 3.54 1.49 12 9.01C20.46 1.49 26.1 11.36 12 20.76z',
  help: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0zM9.5 9.6c.2-1.4 1.2-2.2 2.5-2.2 1.4 0 2.5.9 2.5 2.2 0 1.9-2.5 2-2.5 3.8M12 16.6v.01',
  info: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0zM12 11.5v5M12 7.6v.01',
  calendar:
    'M7 5h10a3 3 0 0 1 3 3v9.5a3 3 0 0 1 -3 3h-10a3 3 0 0 1 -3 -3v-9.5a3 3 0 0 1 3 -3zM4 10.2h16M8.5 3v4M15.5 3v4M8.5 14v.01M12 14v.01M15.5 14v.01M8.5 17v.01M12 17v.01',
  clock: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0zM12 7.2V12l3.2 2',
  camera:
    'M3 9.5C3 8.1 4 7 5.5 7h2l1.2-1.9c.3-.5.8-.8 1.4-.8h3.8c.6 0 1.1.3 1.4.8L16.5 7h2C20 7 21 8.1 21 9.5v7.5c0 1.4-1 2.5-2.5 2.5h-13C4 19.5 3 18.4 3 17zM8.6 13a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0 -6.8 0z',
  edit: 'M4.5 19.5l1-4.3L16.2 4.5a2.3 2.3 0 0 1 3.3 3.3L8.8 18.5zM14 6.7l3.3 3.3',
  bin: 'M4 7h16M9 7V5.5C9 4.7 9.7 4 10.5 4h3c.8 0 1.5.7 1.5 1.5V7M6 7l.7 11c.1 1.2 1 2 2.2 2h6.2c1.2 0 2.1-.8 2.2-2L18 7M10.2 11v5M13.8 11v5',
  download: 'M12 4v11M7.5 10.8L12 15.3l4.5-4.5M4.5 19.8h15',
  upload: 'M12 15.3V4.3M7.5 8.5L12 4l4.5 4.5M4.5 19.8h15',
  again: 'M19.7 11A8 8 0 0 0 5.6 7.2L4 9M4 4.5V9h4.5M4.3 13a8 8 0 0 0 14.1 3.8L20 15M20 19.5V15h-4.5',
  chat: 'M7 4.5h10a3 3 0 0 1 3 3v5.5a3 3 0 0 1 -3 3h-5L7.5 20v-4H7a3 3 0 0 1 -3 -3V7.5a3 3 0 0 1 3 -3zM8.5 10.3v.01M12 10.3v.01M15.5 10.3v.01',
  list: 'M9 6h11M9 12h11M9 18h11M4.5 6v.01M4.5 12v.01M4.5 18v.01',
  cover:
    'M19.5 12.3c0 4.6-3.2 7-7.1 8.3-.3.1-.5.1-.8 0-3.9-1.3-7.1-3.7-7.1-8.3V6.4c0-.5.4-.9.9-1 2.2-.2 4.2-1 5.8-2.3.5-.4 1.1-.4 1.6 0 1.6 1.3 3.6 2.1 5.8 2.3.5.1.9.5.9 1zM12 8.8v6.4M8.8 12h6.4',
} as const

/**
 * Taken from the keys above: a new path is at once a valid name, and removing one turns each typed
 * use of it into a compile error.
 */
export type SignName = keyof typeof signs

interface SignProps {
  name: SignName
  /**
   * Before scaling: fit is applied when drawing, so callers pass the plain number.
   */
  size?: number
  color?: string
  /** How wide the strips are drawn. */
  strip?: number
}

/**
 * In the browser the sign is hidden from screen readers, so the control around it has to bring its
 * own name. Elsewhere this is undefined, and spreading that adds nothing.
 */
const unseen = Platform.OS === 'web' ? { 'aria-hidden': true } : undefined

/** Tells what a press does, in the colour of the words beside it. */
export function Sign({ name, size = 24, color = Colors.Coral, strip = 2 }: SignProps) {
  // The strip is measured on the grid, not on the screen: 3.4 at size 16 comes out at about 2.3,
  // close to the 2 that the defaults give. The round ends matter for strokes of .01 as in "info",
  // which show as dots only through them.
  return (
    <Svg width={fit(size)} height={fit(size)} viewBox="0 0 24 24" fill="none" {...unseen}>
      <Path d={signs[name]} stroke={color} strokeWidth={strip} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  )
}
