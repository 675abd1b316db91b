/*
 * Checks which rows come out of the grouping by turning each into a short string, such as "group
 * a3 +1" for a card with one more plan behind it. The plans go through the real arrangePlans, so
 * its grouping is covered as well.
 */
import { arrangePlans } from '@/search'

import { EVERY_GROUP, groupedRows, toggleGroup, type OpenGroups } from './rows'

const plan = (planId: string, productId: string, planGroup: string, productCode?: string) => ({
  planId,
  productId,
  planGroup,
  productCode,
})
const [a1, a2] = [plan('a1', 'A', 'one'), plan('a2', 'A', 'one')]
const [a3, a4] = [plan('a3', 'A', 'two'), plan('a4', 'A', 'two')]
const noFilter = {
  subCategoryId: '',
  filterInsurers: [],
  filterFees: {},
  filterRiders: [],
  filterKeywords: [],
}

/**
 * The default of -1 matches no index, so a test gets an offers row only if it asks for one.
 */
const rowsOf = (plans: (typeof a1)[], openGroups: OpenGroups = {}, offersAfter = -1) =>
  groupedRows(arrangePlans(plans, noFilter, []), openGroups, offersAfter).map((row) => {
    if (row.kind === 'card') return `${row.variant} ${row.plan.planId} +${row.others}`
    return row.kind === 'group' ? `open ${row.plans.map(({ planId }) => planId)}` : row.kind
  })

test('of a product, one group is open at a time', () => {
  const plans = [a1, a2, a3, a4]
  const first = toggleGroup({}, a1)
  expect(rowsOf(plans, first)).toEqual(['open a1,a2', 'group a3 +1'])
  // The entry of product A now holds the group of a3, which closes that of a1.
  const second = toggleGroup(first, a3)
  expect(rowsOf(plans, second)).toEqual(['group a1 +1', 'open a3,a4'])
  expect(rowsOf(plans, toggleGroup(second, a4))).toEqual(['group a1 +1', 'group a3 +1'])
})

test('whoever comes from a product finds its groups open', () => {
  // a3 is alone in its group, so it stays a card though every group of A is open.
  const rows = rowsOf([a1, a2, a3, plan('b', 'B', 'one')], { A: EVERY_GROUP })
  expect(rows).toEqual(['open a1,a2', 'group a3 +0', 'group b +0'])
})

test('each own damage cover has a card, other kinds one for the group', () => {
  // Three products with two plans each. Index 1 is the CTP group, so the offers stand between CTP
  // and UVL.
  const plans = ['PHD', 'CTP', 'UVL'].flatMap((code) => [
    plan('1', code, '', code),
    plan('2', code, '', code),
  ])
  expect(rowsOf(plans, {}, 1)).toEqual([
    'motorLoss 1 +0',
    'motorLoss 2 +0',
    'motorLiability 1 +0',
    'offers',
    'universalLife 1 +0',
  ])
})
