/*
 * Checks how lists are freed of repeats, grouped by a key and sorted by number.
 */
import { groupCollections, sortByNumberInName, uniq } from './lists'

test('repeats are told by their text', () => {
  expect(uniq([1, '1', 2, 1])).toEqual([1, 2])
})

test('groups keep the order in which they appear', () => {
  const [a, b, c] = [
    { id: 1, kind: 'x' },
    { id: 2, kind: 'y' },
    { id: 3, kind: 'x' },
  ]
  expect(groupCollections([a, b, c], 'kind')).toEqual([[a, c], [b]])
  expect(groupCollections(undefined, 'kind' as never)).toEqual([])
})

test('names are sorted by their numbers, those without one stay', () => {
  // Basic keeps index 1 while 1, 2 and 10 fill the others; compared as texts, 10 would precede 2.
  const names = ['Plan 10', 'Basic', 'Plan 2', 'Plan 1'].map((Name) => ({ Name }))
  expect(sortByNumberInName(names).map(({ Name }) => Name)).toEqual(['Plan 1', 'Basic', 'Plan 2', 'Plan 10'])
})
