// The prizes of the lottery: three plates, the first the largest.
import { Colours } from './colours.mjs'
import { plate } from './kinds.mjs'
import { lying, svg } from './paper.mjs'
import { cloth } from './surfaces.mjs'
import { text } from './words.mjs'

/**
 * The plate's middle is at 57 57, so shifting it back before scaling puts that middle on x y,
 * whatever the scale.
 */
const prize = (place, name, look, x, y, scale) => [
  `<g transform="translate(${x} ${y}) scale(${scale}) translate(-57 -57)">`,
  plate(name, look),
  `<circle cx="16" cy="16" r="15" fill="${Colours.Coral}"/>`,
  text(String(place), 'White', { x: 16, y: 22.5, size: 18, face: 'extrabold' }),
  '</g>',
]

/**
 * Later pieces lie on top. The lower plates have a radius of 57 × 1.25 = 71.25, which leaves 35.5
 * between them.
 */
export const prizes = svg(390, 448, [
  cloth(390, 448, { ground: 'Derby', line: 'SeashellOrangePeach', fades: false, corner: 20 }),
  ...prize(1, 'scooter', 'warm', 195, 134, 1.7),
  ...prize(2, 'phone', 'sun', 108, 330, 1.25),
  ...prize(3, 'voucher', 'rose', 286, 330, 1.25),
  lying('sprig', undefined, { x: 346, y: 216, size: 54, degrees: 8 }),
])
