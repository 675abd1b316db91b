/**
 * A plan as the whole app names it, and as the catalogue lists it. Links, requests and answers of the product gateway
 * have names of their own, which are translated where they are read and written.
 */
export interface PlanReference {
  planId?: string
  productId?: string
  subCategoryId?: string
  categoryId?: string
  /** The insurer's code, such as "BMI". */
  insurerKey?: string
}

/** What a plan costs and pays: as the catalogue lists it, or as the gateway tells it for somebody. Amounts in dong. */
export interface PlanFigures {
  /** Plans of one product with the same group are variants of each other: the list shows them as one card. */
  planGroup?: string
  productNameEn?: string
  productNameVi?: string
  /** What there is to pay for a year; below `oldPremium` while there is a discount. */
  premium?: number
  oldPremium?: number
  /** A part of one: 0.1 for ten per cent. */
  discountPercent?: number
  discountAmount?: number
  /** For the declared vehicle. */
  assetPremium?: number | string
  sumInsured?: number
  /** Figures of universal life. */
  premiumPerYear?: number
  sumAssured?: number
  maturityBenefitAmount?: number
}

/** A plan as the backend's journeys name it. */
export interface JourneyPlan {
  planId?: string
  productId?: string
  carrierId?: string
  carrierProductSubCategory?: string
  carrierProductCategory?: string
}

export const toJourneyPlan = (plan: PlanReference): JourneyPlan => ({
  planId: plan.planId,
  productId: plan.productId,
  carrierId: plan.insurerKey,
  carrierProductSubCategory: plan.subCategoryId,
  carrierProductCategory: plan.categoryId,
})
