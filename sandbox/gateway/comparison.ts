import type { PlanComparison } from '../../src/plan/types.ts'
import { benefitsOf } from './benefits.ts'
import type { Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

/** Plans side by side: what they cost, and what each would pay. */
export function compare(plans: Quoted[], say: Say): PlanComparison {
  const rows = new Map<string, { CarrierPlanId: string; ItemValue: string }[]>()
  for (const quoted of plans) {
    const { planId } = quoted.offer.plan
    const benefits = benefitsOf(quoted, say).filter(
      ({ ParentBenefit, BenefitType }) => ParentBenefit === 'NA' && BenefitType !== 'BTRider',
    )
    const items: [name: string, amount: number][] = [
      [say(['Sum Insured', 'Số tiền bảo hiểm']), quoted.quote.sumInsured],
      ...benefits.map((benefit): [string, number] => [benefit.ShortName, Number(benefit.SumInsured)]),
    ]
    for (const [name, amount] of items) {
      rows.set(name, [...(rows.get(name) ?? []), { CarrierPlanId: planId, ItemValue: String(amount) }])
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
