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
