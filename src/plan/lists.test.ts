/*
 * Checks how waiting periods are ordered and grouped, and how tags are ordered.
 */
import { getListTags } from './tags'
import { sortAndGroupWaitingPrtiod } from './waitingPeriods'

test('a waiting period without a group parts its neighbours', () => {
  // Ids sort as numbers, so '10' follows '3', and row '2' splits group A in two.
  const rows = [{ Id: '3', Group: 'A' }, { Id: '1', Group: 'A' }, { Id: '2' }, { Id: '10', Group: 'A' }]
  const ids = sortAndGroupWaitingPrtiod(rows).map((group) => group.map(({ Id }) => Id))
  expect(ids).toEqual([['1'], ['2'], ['3', '10']])
  expect(sortAndGroupWaitingPrtiod(undefined)).toEqual([])
})

test('tags stand in their order, unknown ones are left out', () => {
  // Tag 9 would come first, but the list below doesn't have it.
  const references = [
    { tagId: 7, displayOrder: 2 },
    { tagId: 5, displayOrder: 1 },
    { tagId: 9, displayOrder: 0 },
  ]
  expect(getListTags(references, [{ id: '5' }, { id: '7' }])).toEqual([{ id: '5' }, { id: '7' }])
})
