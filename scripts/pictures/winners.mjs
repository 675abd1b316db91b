// Who has won in the lottery, as it is published after a draw.
import { lying, svg } from './paper.mjs'
import { box } from './shapes.mjs'
import { text } from './words.mjs'

/**
 * The step between the baselines of two winners.
 */
const LINE = 28

export function winnersPage({ title, note, prizes }) {
  let y = 92
  const groups = prizes.map(({ thing, look, name, winners }) => {
    const head = y + 10
    // Hands the next group its start, so the prizes must be walked in order. With two winners the
    // first head is at 102, the names at 130 and 158, and y becomes 202, which puts the next head
    // at 212. The page itself stays 615 high.
    y = head + winners.length * LINE + 44
    return [
      lying(thing, look, { x: 50, y: head + 6, size: 44 }),
      text(name, 'TiaMaria', { x: 88, y: head, size: 16, align: 'start' }),
      ...winners.map((winner, place) =>
        text(winner, 'Onion', {
          x: 88,
          y: head + (place + 1) * LINE,
          size: 13,
          face: 'semibold',
          align: 'start',
        }),
      ),
    ]
  })
  return svg(351, 615, [
    `<path d="${box(0, 0, 351, 615, 20)}" fill="#FFF"/>`,
    text(title, 'Onion', { x: 175.5, y: 44, size: 19 }),
    text(note, 'Gray', { x: 175.5, y: 66, size: 13, face: 'semibold' }),
    ...groups.flat(),
  ])
}
