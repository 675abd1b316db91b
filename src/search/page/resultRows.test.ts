/*
 * Checks how resultRows lays out found plans, with each row shortened to a string: '1 +1' is the
 * card of plan 1 standing for one more.
 */
import { resultRows } from './resultRows'

const plan = (planId: string, subCategoryId: string, productId: string, planGroup: string) => ({
  planId,
  productId,
  subCategoryId,
  planGroup,
})

// Plan 4 joins plan 1, plan 3 has another product and so its own card, and Bronze, the fourth
// group, is left out.
test('each sub-category shows its three dearest groups; two insurers may use the same name for theirs', () => {
  const rows = resultRows([
    plan('1', 'cancer', 'A', 'Gold'),
    plan('2', 'travel', 'B', 'Gold'),
    plan('3', 'cancer', 'C', 'Gold'),
    plan('4', 'cancer', 'A', 'Gold'),
    plan('5', 'cancer', 'A', 'Silver'),
    plan('6', 'cancer', 'A', 'Bronze'),
  ])
  expect(
    rows.map((row) =>
      row.kind === 'card' ? `${row.plan.planId} +${row.others}` : `${row.kind} ${row.plan.subCategoryId}`,
    ),
  ).toEqual(['head cancer', '1 +1', '3 +0', '5 +0', 'foot cancer', 'head travel', '2 +0', 'foot travel'])
})
