/*
 * Picks the full price from the premium told, the plan's annual premium or its package total, then
 * takes the discounts off.
 */
import { readAmount } from '@/core/amount'
import { coversShop } from '@/core/products'
import type { PlanDetail } from '@/plan'

import type { JourneyInfo } from '../journey/types'
import type { AppliedCode } from './state'

/** What remains to be paid; nothing as long as the premium or a discount isn't known. */
export function subTotal(
  { carrierProductId, policyRaiderId }: Pick<JourneyInfo, 'carrierProductId' | 'policyRaiderId'>,
  told: unknown,
  plan: Pick<PlanDetail, 'AnnualPremium' | 'Premiums'> | undefined,
  codes: readonly AppliedCode[],
) {
  // With || a premium of 0 counts as not told, so the annual one is used.
  const premium = readAmount(told) || readAmount(plan?.AnnualPremium)
  const isPackage = coversShop(carrierProductId) && (codes.length > 0 || !!policyRaiderId)
  const full = (isPackage ? readAmount(plan?.Premiums?.TotalPremium) : undefined) ?? premium
  const discounts = codes.map(({ discount }) => discount)
  // One unknown discount is enough to withhold the total.
  if (full === undefined || discounts.includes(undefined)) return undefined
  // Discounts above the price leave 0: 100 less 70 and 70.
  return Math.max(
    0,
    discounts.reduce<number>((rest, discount = 0) => rest - discount, full),
  )
}
