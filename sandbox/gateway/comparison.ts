/*
 * Sets plans side by side for the app. Each plan is turned into named items: its sum insured, its
 * own benefits and, for some categories, promises that depend on whether its sum is the highest.
 * Items are then gathered by name into rows, with one value per plan that has them.
 */
import type { PlanComparison } from '../../src/plan/types.ts'
import { benefitsOf } from './benefits.ts'
import type { Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

type Item = [name: string, value: string]

/** Health, family, travel and women: what pays for treatments. */
const TREATMENTS = ['1', '2', '5', '6']

/** What insurers tell in words, in grouped numbers or not at all. */
const promisesOf = (isBest: boolean, say: Say): Item[] => [
  [
    say(['Claims; per year', 'Số lần bồi thường; mỗi năm']),
    isBest ? say(['Unlimited', 'Không giới hạn']) : '12',
  ],
  [say(['Advance payment;per case', 'Tạm ứng chi phí;mỗi vụ']), isBest ? '5,000,000' : '1,000,000'],
  ...(isBest ? [[say(['Worldwide assistance', 'Hỗ trợ toàn cầu']), '20,000,000'] satisfies Item] : []),
]

/** Plans side by side: what they cost, and what each would pay. */
export function compare(plans: Quoted[], say: Say): PlanComparison {
  const rows = new Map<string, { CarrierPlanId: string; ItemValue: string }[]>()
  // Plans that share the highest sum all count as best.
  const best = Math.max(...plans.map(({ quote }) => quote.sumInsured))
  for (const quoted of plans) {
    const { planId, categoryId = '' } = quoted.offer.plan
    // Keeps whole benefits and drops their parts. The main record of a rider has "NA" as its
    // parent too, so riders need the second test.
    const benefits = benefitsOf(quoted, say).filter(
      ({ ParentBenefit, RiderId }) => ParentBenefit === 'NA' && !RiderId,
    )
    // A benefit with a sum of 0 is told as included, not as an amount.
    const items: Item[] = [
      [say(['Sum Insured', 'Số tiền bảo hiểm']), String(quoted.quote.sumInsured)],
      ...benefits.map(({ ShortName = '', SumInsured }): Item => [
        ShortName,
        SumInsured ? String(SumInsured) : say(['Included', 'Có']),
      ]),
      ...(TREATMENTS.includes(categoryId) ? promisesOf(quoted.quote.sumInsured === best, say) : []),
    ]
    for (const [name, ItemValue] of items) {
      // The name is the key, so items meet in one row only if their texts are equal. Rows keep the
      // order in which names first appear, and a plan without the item is missing from its row.
      rows.set(name, [...(rows.get(name) ?? []), { CarrierPlanId: planId, ItemValue }])
    }
  }
  return {
    ProductList: plans.map(({ offer: { plan, product, row }, quote }) => ({
      CarrierId: product.insurer,
      CarrierPlanId: plan.planId,
      PlanName: say(row[0]),
      Premium: quote.premium,
      TotalPremium: quote.premium,
    })),
    CompareResultList: [...rows].map(([ItemName, ItemValues]) => ({ ItemName, ItemValues })),
  }
}
