import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import type { PlanReference } from '@/core/plans'
import { coversShop } from '@/core/products'
import type { JourneyRequest } from '@/core/steps'
import { answersBeforeQuote, answersFor, subCategoryOf } from '@/plan'
import type { RiderChoice } from '@/benefits'

import type { Campaign } from './campaign'

/** What the user is about to buy. */
export interface Purchase {
  plan: PlanReference & { productId: string }
  /** The older pages know neither riders nor most answers. */
  isFirstGeneration: boolean
  chosen: readonly RiderChoice[]
  /** How many people work in the shop. */
  employees: number | undefined
  /** As shown, with what was chosen. */
  premium: number | undefined
  campaign?: Campaign
}

const { insuredPerson } = answersBeforeQuote

/** A shop's package goes out with the number of those whom it is for. */
function shopPackage({ chosen: [first], employees }: Purchase) {
  if (!first || !employees) return { numberofEmployees: 0 }
  return {
    numberofEmployees: employees,
    riderPlanId: first.productElementCode,
    riderId: first.riderOpted,
  }
}

function answersOf(purchase: Purchase) {
  const { plan, isFirstGeneration, chosen, premium } = purchase
  const { productId } = plan
  if (isFirstGeneration)
    return insuredPerson.concerns(productId) ? insuredPerson.forJourney(subCategoryOf(plan)) : {}
  const hasRiders = chosen.length > 0
  return {
    ...(coversShop(productId) ? shopPackage(purchase) : { GroupSize: 1 }),
    ...answersFor(plan, 'forJourney'),
    ...(hasRiders && insuredPerson.concerns(productId) && { premium }),
    ...(hasRiders &&
      checkGeneralSetting(Setting.ProductsNeedRider, productId) && { riderDetailsList: chosen }),
  }
}

/** Whether a campaign names a product: in a list, or in a text that parts the ids somehow. */
function names(products: unknown, productId: string) {
  const ids = Array.isArray(products) ? products : String(products ?? '').split(/[^\p{L}\p{N}_.-]+/u)
  return ids.includes(productId)
}

function referralOf({ campaign, plan }: Purchase) {
  if (!campaign) return {}
  const { labels, promoCode, referrerData } = campaign
  const products = labels?.find(({ key }) => key === 'includedProductId')?.value
  return {
    ...(names(products, plan.productId) && {
      promotionCodes: [promoCode],
      referralCode: referrerData?.[0]?.referralCode,
    }),
    source: 'MGM',
  }
}

/** What the backend is told when the purchase begins. */
export const journeyRequestOf = (purchase: Purchase): JourneyRequest => ({
  ...purchase.plan,
  ...answersOf(purchase),
  ...referralOf(purchase),
})
