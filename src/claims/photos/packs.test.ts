/*
 * Checks which photos a document takes and how they are packed, with objects that have nothing but
 * a size.
 */
import { pack, sortOut } from './packs'

const MB = 1024 * 1024
const LIMIT = 10 * MB
const photos = (...sizes: number[]) => sizes.map((size) => ({ size }))
const sizesOf = (list: readonly { size: number }[]) => list.map(({ size }) => size)

// With 28 held, two places are left: 1 and 2 fill them and the loop ends before the oversized one
// is seen, so hasTooLarge stays false.
test.each([
  ['the size allowed is taken, a byte more is not', [LIMIT, LIMIT + 1, 1], 0, [LIMIT, 1], true],
  ['nothing is told of what has no place', [1, 2, 3, LIMIT + 1], 28, [1, 2], false],
  ['a full document takes nothing', [1], 30, [], false],
])('%s', (_, sizes, held, taken, hasTooLarge) => {
  const sorted = sortOut(photos(...sizes), held)
  expect([sizesOf(sorted.taken), sorted.hasTooLarge]).toEqual([taken, hasTooLarge])
})

test.each([
  [
    [4 * MB, 4 * MB, 4 * MB],
    [[4 * MB, 4 * MB], [4 * MB]],
  ],
  [[12 * MB], [[12 * MB]]],
  [
    [1, 12 * MB, 1],
    [[1], [12 * MB], [1]],
  ],
  [
    [5 * MB, 5 * MB, 1],
    [[5 * MB, 5 * MB], [1]],
  ],
  [[], []],
])('%j goes up as %j', (sizes, packs) => {
  expect(pack(photos(...sizes)).map(sizesOf)).toEqual(packs)
})
