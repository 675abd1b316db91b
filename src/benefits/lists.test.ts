/*
 * Checks listBenefits on small flat lists of records: what the short form keeps, how groups and
 * sub-groups are arranged, what a package shows, and what is hidden or left out. The records come
 * from benefitOf and partOf, and the variants are the real ones, so a change to their limits or
 * grouping can fail these tests.
 */
import type { PlanBenefit } from '@/plan'

import { RIDER_BENEFITS } from './hidden'
import { listBenefits } from './lists'
import { benefitOf, partOf } from './testing'
import { variants, type BenefitVariant, type VariantName } from './variants'

function list(records: PlanBenefit[] | undefined, name: VariantName, types: readonly string[] = []) {
  const variant: BenefitVariant = variants[name]
  return listBenefits(records, variant, { types, hidesParts: false })
}
type Lists = ReturnType<typeof list>['all']
/**
 * Gives one string for each list, with top codes only and no parts. An expected [''] therefore
 * means one list without benefits, not the absence of lists.
 */
const codesOf = (lists: Lists) =>
  lists.map(({ benefits }) => benefits.map(({ BenefitCode }) => BenefitCode).join(' '))

/**
 * Sizes 3 and 2 give A1 A2 A3 in group "0" and B1 B2 in group "1". The letters allow for three
 * groups at most.
 */
const inGroups = (key: 'Group' | 'CoverBenefitGroup', ...sizes: number[]) =>
  sizes.flatMap((size, group) =>
    Array.from({ length: size }, (_, place) =>
      benefitOf(`${'ABC'[group]}${place + 1}`, { [key]: `${group}` }),
    ),
  )

// Each row holds a title, the variant, the records, the codes expected in the short form, and
// whether that form leaves anything out. Parts count for the latter: in the second row it is three
// against three. Where a variant limits records, the cut comes before the tree is grown, so a part
// like A1 uses up a place.
test.each<[string, VariantName, PlanBenefit[], string[], boolean]>([
  ['two of three', 'general', [benefitOf('A'), benefitOf('B'), benefitOf('C')], ['A B'], true],
  ['two of two', 'general', [benefitOf('A'), benefitOf('B'), partOf('B', 'B1')], ['A B'], false],
  ['one of each of two groups', 'travel', inGroups('CoverBenefitGroup', 2, 1, 1), ['A1', 'B1'], true],
  ['one of a single group', 'travel', inGroups('CoverBenefitGroup', 2), ['A1'], true],
  ['two of the first group', 'groups', inGroups('Group', 3, 2), ['A1 A2'], true],
  ['one each of small groups', 'groups', inGroups('Group', 1, 4), ['A1', 'B1'], true],
  ['two of the first group alone', 'investment', inGroups('Group', 2, 1), ['A1 A2'], true],
  [
    'records, not benefits',
    'firstGeneration',
    [benefitOf('A'), partOf('A', 'A1'), benefitOf('B')],
    ['A'],
    true,
  ],
])('the short form keeps %s (%s)', (_, variant, records, codes, isShort) => {
  const { first, ...others } = list(records, variant)
  expect(codesOf(first)).toEqual(codes)
  expect(others.isShort).toBe(isShort)
})

test('a group of an investment is told by its own sub-groups', () => {
  const inSubgroup = (code: string, Group: string, Subgroup?: string) =>
    benefitOf(code, {
      Group,
      GroupDesc: `Group ${Group}`,
      Subgroup,
      SubgroupDesc: Subgroup && `Sub ${Subgroup}`,
    })
  // The first record of a group decides whether it is split: A has sub-group "1", so group 5 is. C
  // joins A although B stands between them, since lists follow the first benefit of each
  // sub-group.
  const { all } = list(
    [inSubgroup('A', '5', '1'), inSubgroup('B', '5', '3'), inSubgroup('C', '5', '1'), inSubgroup('D', '2')],
    'investment',
  )
  expect(codesOf(all)).toEqual(['A C', 'B', 'D'])
  // The group's description stands on its first list only, so that it isn't repeated above "Sub
  // 3". D's group isn't split and has no title.
  expect(all.map(({ groupDesc, title }) => [groupDesc, title])).toEqual([
    ['Group 5', 'Sub 1'],
    [undefined, 'Sub 3'],
    ['Group 2', undefined],
  ])
})

test('a package tells what stands below its first benefit', () => {
  // P is the frame whose parts become the list, with A1 still below A. Q is a second top benefit
  // and is left out.
  const records = [benefitOf('P'), partOf('P', 'A'), partOf('A', 'A1'), partOf('P', 'B'), benefitOf('Q')]
  const { all } = list(records, 'package')
  expect(codesOf(all)).toEqual(['A B'])
  expect(all[0]?.benefits[0]?.children).toHaveLength(1)
  expect(codesOf(list([benefitOf('P')], 'package').all)).toEqual([''])
})

test('hidden types stay away, and with them what has no type', () => {
  // The types are in mixed case because the comparison ignores case.
  const records = [
    benefitOf('A'),
    partOf('A', 'A1', { BenefitType: 'btriderchild' }),
    partOf('A', 'A2'),
    benefitOf('B', { BenefitType: 'BTRIDER' }),
    benefitOf('C', { BenefitType: undefined }),
  ]
  const hidden = { types: RIDER_BENEFITS, hidesParts: false }
  const onPage = listBenefits(records, variants.general, hidden)
  const inCard = listBenefits(records, variants.general, { ...hidden, hidesParts: true })
  expect(codesOf(onPage.all)).toEqual(['A'])
  // Without hidesParts a part stays whatever its type; with it, A1 goes and A2 remains.
  expect(onPage.all[0]?.benefits[0]?.children).toHaveLength(2)
  expect(inCard.all[0]?.benefits[0]?.children).toHaveLength(1)
  expect(codesOf(list(records, 'general').all)).toEqual(['A B C'])
})

test('nothing hangs from what is not there, and nothing goes on without end', () => {
  // A part that names itself as parent would grow forever without the limit on levels. B's parent
  // isn't in the list, so B is never reached.
  const records = [benefitOf('A'), partOf('A', 'A'), partOf('lost', 'B')]
  expect(codesOf(list(records, 'general').all)).toEqual(['A'])
  expect(codesOf(list(undefined, 'general').all)).toEqual([''])
})
