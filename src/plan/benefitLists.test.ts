/*
 * Checks how the benefits, waiting periods and tags of a plan are filtered, ordered and grouped
 * for display.
 */
import { excludesBenefitOutOfPolicyBenefit, groupBenefit, sortAndGroupWaitingPrtiod } from './benefitLists'
import { getListTags } from './tags'

test('the benefit of a rider is left out of policies without one', () => {
  const plan = { PlanBenefits: [{ BenefitCode: 'B00357' }, { BenefitCode: 'B1' }] }
  const without = { PlanBenefits: [{ BenefitCode: 'B1' }] }
  // toBe asks for the very same object: with a rider the plan isn't copied.
  expect(excludesBenefitOutOfPolicyBenefit(['2'], plan)).toBe(plan)
  // A rider list with '0' counts as having no rider, just like a missing list.
  expect(excludesBenefitOutOfPolicyBenefit(['0'], plan)).toEqual(without)
  expect(excludesBenefitOutOfPolicyBenefit(undefined, plan)).toEqual(without)
})

test('benefits without a group form one', () => {
  const groups = groupBenefit([{ Group: 'A', GroupDesc: 'First' }, { ShortName: 'x' }, { Group: 'A' }])
  expect(groups.map(({ groupId, groupDesc }) => [groupId, groupDesc])).toEqual([
    ['A', 'First'],
    ['', ''],
  ])
  // The two rows of 'A' are joined although another stands between them.
  expect(groups[0]?.listWhatIncluded).toHaveLength(2)
})

test('a waiting period without a group parts its neighbours', () => {
  const rows = [{ Id: '3', Group: 'A' }, { Id: '1', Group: 'A' }, { Id: '2' }, { Id: '10', Group: 'A' }]
  const ids = sortAndGroupWaitingPrtiod(rows).map((group) => group.map(({ Id }) => Id))
  // The ids sort as numbers, so '10' comes after '3'. Row '2' has no group and splits 'A' into
  // two.
  expect(ids).toEqual([['1'], ['2'], ['3', '10']])
  expect(sortAndGroupWaitingPrtiod(undefined)).toEqual([])
})

test('tags stand in their order, unknown ones are left out', () => {
  const references = [
    { tagId: 7, displayOrder: 2 },
    { tagId: 5, displayOrder: 1 },
    { tagId: 9, displayOrder: 0 },
  ]
  // Tag 9 would come first but has no record. Numeric references match ids given as text.
  expect(getListTags(references, [{ id: '5' }, { id: '7' }])).toEqual([{ id: '5' }, { id: '7' }])
})
