import { readAmount } from '@/core/amount'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { premiumOf } from '@/plan'

import { ridersOf } from '../view'
import { isConfigured, type PolicyPage } from './context'

/** What the riders of a policy cost by today's quote; those of an investment are in its premium. */
export const pricedRiders = (page: PolicyPage) =>
  isConfigured(page, ProductIdEnum.UVL)
    ? []
    : ridersOf(page.policy).map((rider) => ({
        id: String(rider),
        premium: readAmount(findBy(page.plan?.PlanBenefits, 'RiderId', String(rider))?.RiderPremium) ?? 0,
      }))

/** Whether today's quote still comes to what the policy cost, codes aside: it follows birthdays and new prices. */
export function isPricedAsBought(page: PolicyPage) {
  const quoted = page.plan && premiumOf(page.plan, Setting.ProductsNeedPremiumBaseOnAge)
  if (quoted === undefined) return false
  const total = pricedRiders(page).reduce((sum, { premium }) => sum + premium, quoted)
  return total === readAmount(page.policy.premium)
}
