/*
 * Checks how an answer of the gateway becomes rows of texts, with a mark on the better side. Small
 * builders make products and items in which the plan ids '1' and '2' follow the order of the
 * arguments, matching the pair. The premium always takes the first row, so a single compared item
 * is found at index 1. Later tests cover the order of the plans, incomplete answers and a wrong
 * number of products.
 */
import { I18n } from '@/i18n'

import { comparisonOf, type Pair } from './comparisonOf'

const plan = (planId: string, productId = 'A') => ({ planId, productId })
const pair: Pair = [plan('1'), plan('2')]

const product = (CarrierPlanId: string, Premium?: number, TotalPremium?: number) => ({
  CarrierId: 'BMI',
  CarrierPlanId,
  Premium,
  TotalPremium,
})
/**
 * An undefined value leaves out the plan's entry altogether, which differs from an entry with an
 * empty text; both are to read as not covered.
 */
const item = (ItemName: string, ...values: (string | number | undefined)[]) => ({
  ItemName,
  ItemValues: values.flatMap((ItemValue, index) =>
    ItemValue === undefined ? [] : { CarrierPlanId: String(index + 1), ItemValue },
  ),
})

// The expected texts depend on English: "Not cover", and the line break after the first word of a
// name.
beforeEach(() => I18n.setLanguage('en'))

// Amounts are read as whole numbers once the commas are gone: '900,000.5' gives 900,000, and '7
// days' gives 7. A side is marked better if both have an amount and the two differ. When neither
// side pays, both texts stay empty instead of saying "Not cover".
test.each([
  ['the higher amount is better', ['100000000', 200_000_000], ['100,000,000', '200,000,000'], 1],
  ['equal amounts are equally good', ['5', 5], ['5', '5'], undefined],
  ['grouped amounts count whole', ['1,000,000', '900,000.5'], ['1,000,000', '900,000'], 0],
  ['words stand as they are and compare with nothing', ['Unlimited', '12'], ['Unlimited', '12'], undefined],
  ['words beside nothing', [' No limit ', ''], ['No limit', 'Not cover'], undefined],
  ['a missing value', [300, undefined], ['300', 'Not cover'], undefined],
  ['"NA" and 0 pay nothing', ['NA', '0'], ['', ''], undefined],
  ['0 beside an amount', ['0', '7 days'], ['Not cover', '7'], undefined],
])('%s', (_, given, values, better) => {
  const answer = { ProductList: [product('1'), product('2')], CompareResultList: [item('Death', ...given)] }
  expect(comparisonOf(answer, pair, 'Premium')?.rows[1]).toEqual({ title: 'Death', values, better })
})

test.each([
  ['Claims; per year', 'Claims\nper year'],
  ['Advance payment;case', 'Advance\npayment\ncase'],
  ['<b>Cash</b> for each day', 'Cash\nfor each day'],
  ['Death', 'Death'],
])('the name "%s" is broken into lines', (name, title) => {
  // The item has no values at all, yet it still gets a row with its title.
  const answer = { ProductList: [product('1'), product('2')], CompareResultList: [item(name)] }
  expect(comparisonOf(answer, pair, 'Premium')?.rows[1]?.title).toBe(title)
})

test('each figure stands below its own plan, in whatever order they come', () => {
  const items = [item('Death', 10, 20)]
  // The second plan's Premium of 0 gives way to its TotalPremium of 450. The lower premium wins,
  // 300 against 450, whereas the higher benefit wins, 20 against 10.
  const inOrder = { ProductList: [product('1', 300), product('2', 0, 450)], CompareResultList: items }
  // Reverses a copy, so that the first answer keeps its order for the comparison with it.
  const turned = { ...inOrder, ProductList: inOrder.ProductList.toReversed() }
  const comparison = comparisonOf(inOrder, pair, 'Premium for Family')
  expect(comparison?.rows).toEqual([
    { title: 'Premium for Family', values: ['300', '450'], better: 0 },
    { title: 'Death', values: ['10', '20'], better: 1 },
  ])
  expect(comparisonOf(turned, pair, 'Premium for Family')).toEqual(comparison)
})

test('where ids tell nothing, the order of the gateway counts', () => {
  const premiums = (ids: [string, string], compared = pair) =>
    comparisonOf({ ProductList: [product(ids[0], 1), product(ids[1], 2)] }, compared, '')?.rows[0]?.values
  expect(premiums(['x', 'y'])).toEqual(['1', '2'])
  // Both plans have the id '1' and differ by product, so matching by plan id could not tell which
  // is which.
  expect(premiums(['1', '1'], [plan('1', 'A'), plan('1', 'B')])).toEqual(['1', '2'])
})

test('what came incomplete keeps nobody from the rest', () => {
  const ProductList = [product('1', 300), product('2', 450)]
  // An item without a name is dropped, while one with a name but null values keeps its row.
  const CompareResultList = [{}, { ItemName: 'Cash', ItemValues: null }, item('Death', 10, 20)]
  const titles = comparisonOf({ ProductList, CompareResultList }, pair, 'Premium')?.rows.map(
    ({ title }) => title,
  )
  expect(titles).toEqual(['Premium', 'Cash', 'Death'])
  expect(comparisonOf({ ProductList, CompareResultList: null }, pair, 'Premium')?.rows).toHaveLength(1)
})

test('there is nothing to compare without exactly two plans', () => {
  // A third product makes the answer as unusable as a missing one, since nothing tells which two
  // were meant.
  for (const ProductList of [[], [product('1')], [product('1'), product('2'), product('3')]]) {
    expect(comparisonOf({ ProductList }, pair, 'Premium')).toBeUndefined()
  }
})
