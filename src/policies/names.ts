import { getMatchingLanguage } from '@/core/language'
import { RootStore } from '@/core/state'
import { getProductName, PlanSelectors } from '@/plan'

import type { PolicyRecord } from './records'

const finder = () => PlanSelectors.planFinderSelector(RootStore.getState())

/** The policy's plan, if it is still in the catalogue. */
export const planOf = ({ carrierPlanId, carrierProductId }: PolicyRecord) =>
  finder().plan({ planId: carrierPlanId, productId: carrierProductId })

/** As the catalogue calls it; products that aren't sold any more keep the name under which they were. */
export function productNameOf(policy: PolicyRecord) {
  const sibling = finder().firstOfProduct(policy.carrierProductId)
  return (
    getProductName(planOf(policy)) ||
    getMatchingLanguage(sibling?.productNameVi, sibling?.productNameEn) ||
    getMatchingLanguage(policy.product?.productNameVi, policy.product?.productNameEn)
  )
}

/** What the policy belongs to: its category and its sub-category. */
export function shelvesOf(policy: PolicyRecord) {
  const plan = planOf(policy)
  const sibling = finder().firstOfProduct(policy.carrierProductId)
  const category = (plan && finder().firstOfSubCategory(plan.subCategoryId)) ?? sibling
  const subCategory = plan ?? sibling
  const names = [
    getMatchingLanguage(category?.categoryNameVi, category?.categoryNameEn),
    getMatchingLanguage(subCategory?.subCategoryNameVi, subCategory?.subCategoryNameEn),
  ]
  // Some share one name.
  return [...new Set(names)].filter(Boolean)
}
