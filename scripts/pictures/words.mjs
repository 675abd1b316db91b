// Pictures made of letters. Companies appear in plain words, all in the same typeface.
import { Colours, looks } from './colours.mjs'
import { letters } from './letters.mjs'
import { svg } from './paper.mjs'
import { number, star } from './shapes.mjs'
import { signs } from './signs.mjs'

/**
 * Takes a name from the palette or, where the palette has no such name, a colour that SVG itself
 * knows.
 */
export const text = (words, colour, place) =>
  `<path d="${letters(words, place).path}" fill="${Colours[colour] ?? colour}"/>`

/** The name of a company, as large as the field allows. */
export function wordmark(name, width, height, { size = 17, colour = 'Onion' } = {}) {
  const lines = name.split('\n')
  const room = width * 0.8
  const widest = Math.max(
    ...lines.map((line) => letters(line, { x: 0, y: 0, size, face: 'extrabold' }).width),
  )
  // Shrinks but doesn't enlarge. A field 64 wide leaves room for 51.2; a widest line of 68 at size
  // 17 brings the size down to 12.8, for the other lines as well.
  const fitting = Math.min(size, (size * room) / widest)
  // Centres the block of lines: two lines of size 10 in a height of 42 get their baselines at 19.2
  // and 30.
  const first = height / 2 + fitting * 0.36 - ((lines.length - 1) * fitting * 1.08) / 2
  return svg(
    width,
    height,
    lines
      .map((line, i) =>
        text(line, colour, { x: width / 2, y: first + i * fitting * 1.08, size: fitting, face: 'extrabold' }),
      )
      .join(''),
  )
}

/**
 * A name on two lines starts from a smaller size, as both must fit the height of 42, and the
 * fitting looks at width alone.
 */
export const logo = (name) => wordmark(name, 64, 42, { size: name.includes('\n') ? 14 : 17 })
export const partner = (name) => wordmark(name, 120, 44, { size: 20 })
export const paymentMark = (name) => wordmark(name, 65, 65)

/** A star with its number of points. */
export const starMark = (points, look) =>
  svg(
    24,
    24,
    `<path d="${star(12, 12.8, 11)}" fill="${looks[look].a}" stroke="${looks[look].a}" stroke-width="1.6" stroke-linejoin="round"/>${text(String(points), 'White', { x: 12, y: 16.8, size: 10.5, face: 'extrabold' })}`,
  )

/** A stamp on the card of what is over. */
export const stamp = (words) => {
  // Measured in the size and face in which the words are drawn below, or the frame would not suit
  // them. A width of 100 gives a frame of 124 that starts at 28, centred on 90.
  const { width } = letters(words, { x: 0, y: 0, size: 22, face: 'extrabold' })
  const frame = width + 24
  return svg(
    180,
    72,
    `<g transform="rotate(-9 90 36)"><rect x="${number(90 - frame / 2)}" y="16" width="${number(frame)}" height="40" rx="8" fill="none" stroke="${Colours.ColdTurkey}" stroke-width="3"/>${text(words, 'ColdTurkey', { x: 90, y: 44, size: 22, face: 'extrabold' })}</g>`,
  )
}

/** A pill to call with. */
export function callPill(words) {
  const { width } = letters(words, { x: 0, y: 0, size: 14, face: 'semibold' })
  // The 68 is 48 before the words, where the sign lies, and 20 after them. A width of 80.3 gives a
  // pill of 149.
  const whole = Math.ceil(width) + 68
  return svg(
    whole,
    44,
    `<rect width="${whole}" height="44" rx="22" fill="${Colours.VidaLocal}"/><g transform="translate(18 11) scale(.92)"><path d="${signs.call}" fill="none" stroke="#FFF" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></g>${text(words, 'White', { x: 48, y: 27, size: 14, face: 'semibold', align: 'start' })}`,
  )
}
