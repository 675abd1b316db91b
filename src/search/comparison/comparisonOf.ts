import { fmtCurrencyByComma } from '@/core/amount'
import { findBy } from '@/core/lists'
import { checkCurrentLanguageIsEnglish, I18n } from '@/i18n'
import type { ComparedPlan, PlanComparison } from '@/plan'

import type { ShortlistedPlan } from '../state'

export type Pair = readonly [ShortlistedPlan, ShortlistedPlan]

export interface ComparisonRow {
  title: string
  /** What each plan says, in the order of the pair. */
  values: readonly [string, string]
  /** Which of the two is better for the customer. */
  better?: 0 | 1
}

export interface Comparison {
  products: readonly [ComparedPlan, ComparedPlan]
  rows: ComparisonRow[]
}

interface Value {
  text: string
  amount?: number
}

/** Nothing and 0 both mean that a plan doesn't pay. */
function read(written: string | number | undefined): Value | undefined {
  const text = String(written ?? '').trim()
  if (!text || text === 'NA') return undefined
  const amount = Number.parseInt(text.replaceAll(',', ''), 10)
  if (Number.isNaN(amount)) return { text }
  return amount ? { text: fmtCurrencyByComma(amount), amount } : undefined
}

function rowOf(title: string, values: [Value?, Value?], isLessBetter = false): ComparisonRow {
  const [one, other] = values
  const nothing = one || other ? I18n.notCover : ''
  const row = { title, values: [one?.text ?? nothing, other?.text ?? nothing] as const }
  if (!one?.amount || !other?.amount || one.amount === other.amount) return row
  return { ...row, better: one.amount < other.amount === isLessBetter ? 0 : 1 }
}

/** Each part of an item's name has a line of its own; in English the first word, too, which Vietnamese writes in parts. */
const titleOf = (itemName: string) =>
  itemName
    .replaceAll(/<\/?b>/g, '')
    .replace(' ', checkCurrentLanguageIsEnglish() ? '\n' : ' ')
    .replaceAll(';', '\n')
    .replaceAll(/\s*\n\s*/g, '\n')

/** The gateway has an order of its own; where ids don't tell the two apart, it is taken as it is. */
function inOrderOf([one, other]: Pair, [first, second]: readonly [ComparedPlan, ComparedPlan]) {
  const isTurned =
    one.planId !== other.planId &&
    first.CarrierPlanId !== second.CarrierPlanId &&
    (first.CarrierPlanId === other.planId || second.CarrierPlanId === one.planId)
  return isTurned ? ([second, first] as const) : ([first, second] as const)
}

/** Sets two plans side by side; nothing when the gateway doesn't know both. */
export function comparisonOf(
  { ProductList, CompareResultList }: PlanComparison,
  pair: Pair,
  premiumTitle: string,
): Comparison | undefined {
  const [first, second, third] = ProductList ?? []
  if (!first || !second || third) return undefined
  const products = inOrderOf(pair, [first, second])

  const premiumOf = ({ Premium, TotalPremium }: ComparedPlan) => read(Premium || TotalPremium)
  const premiums = rowOf(premiumTitle, [premiumOf(products[0]), premiumOf(products[1])], true)
  const items = (CompareResultList ?? []).flatMap(({ ItemName, ItemValues }) => {
    if (!ItemName) return []
    const valueOf = ({ CarrierPlanId }: ComparedPlan) =>
      read(findBy(ItemValues, 'CarrierPlanId', CarrierPlanId)?.ItemValue)
    return rowOf(titleOf(ItemName), [valueOf(products[0]), valueOf(products[1])])
  })
  return { products, rows: [premiums, ...items] }
}
