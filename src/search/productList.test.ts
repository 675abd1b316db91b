/*
 * Checks how arrangePlans hides, filters, sorts and groups plans, and how sortBy builds up an
 * order. The helpers supply defaults, so a test names only what matters to it, and arranged
 * reduces plans and groups to strings of ids that show their order.
 */
import { noFilter, type Filter, type FilterOption } from './filter/types'
import { arrangePlans, sortBy, SortStatus, type Sorting } from './productList'
import type { ListedPlan } from './quotes/quotes'

const plan = (planId: string, more: Partial<ListedPlan> = {}): ListedPlan => ({
  planId,
  productId: 'A',
  planGroup: 'Gold',
  insurerKey: 'PVI',
  premium: 100,
  sumInsured: 1000,
  ...more,
})
const chosen = (title: string, more: Partial<FilterOption> = {}): FilterOption => ({
  id: 3,
  title,
  isSelected: true,
  ...more,
})
const ids = (plans: ListedPlan[]) => plans.map(({ planId }) => planId).join(' ')
/**
 * Without arguments this means no criteria and the usual order, dearest first. The count, chips
 * and hasHiddenPlans pass through unchanged.
 */
const arranged = (plans: ListedPlan[], filter: Partial<Filter> = {}, sorting: Sorting = []) => {
  const list = arrangePlans(plans, { ...noFilter, ...filter }, sorting)
  return { ...list, ids: ids(list.plans), groups: list.groups.map(ids) }
}

describe('groups', () => {
  // All premiums are equal here, so the stable sort keeps the given order. Plan 2 shares the name
  // Gold but not the product.
  test('belong to their product, whatever they are called', () => {
    const { groups } = arranged([plan('1'), plan('2', { productId: 'B' }), plan('3')])
    expect(groups).toEqual(['1 3', '2'])
  })

  test('begin with the dearest plan that has a price', () => {
    // Plan 1 would lead with 900, but hidden plans are dropped before sorting, which leaves 300
    // before 200.
    const list = arranged([
      plan('1', { premium: 900, isHidden: true }),
      plan('2', { premium: 200 }),
      plan('3', { premium: 300 }),
    ])
    expect(list).toMatchObject({ groups: ['3 2'], hasHiddenPlans: true })
  })
})

test('a list without a plan left still tells of the hidden ones', () => {
  // The flag is taken from the plans as given, before the filter removes any.
  expect(arranged([plan('1', { isHidden: true })])).toMatchObject({ ids: '', hasHiddenPlans: true })
})

test('a plan that comes twice is listed once; equal ids of two products are two plans', () => {
  expect(arranged([plan('1'), plan('1'), plan('1', { productId: 'B' })]).ids).toBe('1 1')
})

describe('the order', () => {
  // Plans 2 and 3 share one sum insured, 1 and 4 another, so the second key becomes visible. Plan
  // 2 has no premium and must come after its equals in either direction.
  const plans = [
    plan('1', { premium: 300, sumInsured: 10 }),
    plan('2', { premium: undefined, sumInsured: 20 }),
    plan('3', { premium: 100, sumInsured: 20 }),
    plan('4', { premium: 200, sumInsured: 10 }),
  ]
  const { Lowest, Highest, Clear } = SortStatus
  const byPremium = sortBy([], 'premium', Lowest)

  // With the highest sum first over the cheapest premium, the sums of 20 give 3 then 2, and those
  // of 10 give 4 (200) then 1 (300). Once the premium is cleared, the usual dearest-first order
  // settles ties, so 1 comes before 4.
  test.each<[string, Sorting, string]>([
    ['dearest first', [], '1 4 3 2'],
    ['cheapest first, without a price last', byPremium, '3 4 1 2'],
    ['the key chosen last decides', sortBy(byPremium, 'sumInsured', Highest), '3 2 4 1'],
    ['the other one again', sortBy(sortBy(byPremium, 'sumInsured', Highest), 'premium', Highest), '1 4 3 2'],
    [
      'a cleared key counts no more',
      sortBy(sortBy(byPremium, 'sumInsured', Highest), 'premium', Clear),
      '3 2 1 4',
    ],
  ])('%s', (_, sorting, expected) => {
    expect(arranged(plans, {}, sorting).ids).toBe(expected)
  })
})

describe('a filter', () => {
  // Premiums fall from 1 to 3, so whatever passes a filter keeps this order.
  const plans = [
    plan('1', { premium: 500, tags: [{ tagId: '5' }, { tagId: '1' }], riders: [{ riderId: '2' }] }),
    plan('2', { premium: 400, insurerKey: 'MIC', tags: [{ tagId: '5' }], sumInsured: 2000 }),
    plan('3', { premium: 300, insurerKey: 'BMI', tags: [] }),
  ]
  const promotion = chosen('promotion', { idTag: '5' })

  // The count is of kinds, not options: two insurers make 1, a tag with a range makes 2. A range
  // without isSelected looks at the sum insured, so a minimum of 1500 leaves only plan 2 with its
  // 2000.
  test.each<[string, Partial<Filter>, { ids: string; count: number }]>([
    ['none', {}, { ids: '1 2 3', count: 0 }],
    [
      'any of the insurers',
      { filterInsurers: [chosen('PVI'), chosen('BMI'), chosen('MIC', { isSelected: false })] },
      { ids: '1 3', count: 1 },
    ],
    [
      'all of the tags',
      { filterKeywords: [promotion, chosen('popular', { idTag: '1' })] },
      { ids: '1', count: 1 },
    ],
    ['a rider', { filterRiders: [chosen('Dental', { idRider: '2' })] }, { ids: '1', count: 1 }],
    [
      'premiums, bounds included',
      { filterFees: { isSelected: true, min: 300, max: 400, title: 'a' } },
      { ids: '2 3', count: 1 },
    ],
    ['no upper bound', { filterFees: { min: 1500, max: -1, title: 'a' } }, { ids: '2', count: 1 }],
    ['a range without a title', { filterFees: { min: 1500, max: -1 } }, { ids: '1 2 3', count: 0 }],
    [
      'several kinds',
      { filterKeywords: [promotion], filterFees: { isSelected: true, min: 0, max: 450, title: 'a' } },
      { ids: '2', count: 2 },
    ],
  ])('%s', (_, filter, expected) => {
    expect(arranged(plans, filter)).toMatchObject(expected)
  })

  test('has a chip for each criterion', () => {
    const { chips } = arranged(plans, {
      filterInsurers: [chosen('PVI', { id: 0 }), chosen('MIC', { id: 1 })],
      filterFees: { title: 'above5M', min: 5_000_000, max: -1 },
      filterKeywords: [promotion],
    })
    // Chips come kind by kind, with the range last although the filter names it before the tags. A
    // range is no option from a list and so has no id.
    expect(chips.map(({ typeProperty, id, title }) => [typeProperty, id, title])).toEqual([
      ['filterInsurers', 0, 'PVI'],
      ['filterInsurers', 1, 'MIC'],
      ['filterKeywords', 3, 'promotion'],
      ['filterFees', undefined, 'above5M'],
    ])
  })
})
