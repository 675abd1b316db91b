import { getProductConfig } from '@/backend'
import { getMatchingLanguage } from '@/core/language'
import type { PlanReference } from '@/core/plans'

import { catalogue } from './catalogue'
import type { CataloguePlan } from './types'

type MaybePlan = CataloguePlan | null | undefined

/** Products whose plans are named by a prefix carry the plan's own name in theirs. */
export function getProductName(plan: MaybePlan) {
  if (!plan) return ''
  const productName = getMatchingLanguage(plan.productNameVi, plan.productNameEn)
  if (!getProductConfig(plan.productId)?.prefixPlanName) return productName
  return `${productName} - ${getMatchingLanguage(plan.planNameVi, plan.planNameEn)}`
}

/** A plan "HCA_1" of a product with the prefix "Plan " is called "Plan 1". */
export function getPlanName(plan: MaybePlan) {
  if (!plan) return ''
  const prefix = getProductConfig(plan.productId)?.prefixPlanName
  return prefix
    ? prefix + (plan.planId.split('_')[1] ?? '')
    : getMatchingLanguage(plan.planNameVi, plan.planNameEn)
}

/** Where the catalogue lists a plan. */
export function getCategoryIdAndSubByProductId(planId: string, productId: string) {
  const plan = catalogue.getPlanById(planId, productId)
  return { caterogyId: plan?.categoryId, subCaterogyId: plan?.subCategoryId }
}

export const getSubCategoryIdByProductId = (planId: string, productId: string) =>
  getCategoryIdAndSubByProductId(planId, productId).subCaterogyId

/** The sub-category from which a plan was opened; where that isn't known, the one that lists it. */
export const subCategoryOf = ({ subCategoryId, planId = '', productId = '' }: PlanReference) =>
  subCategoryId || getSubCategoryIdByProductId(planId, productId) || ''

/** What events tell of a plan. */
export const getEventsTrackByPlan = (plan: MaybePlan) =>
  plan
    ? {
        Category: plan.categoryNameEn,
        'Product Name': plan.productNameEn,
        'Product Plan': plan.planNameEn,
        Insurer: plan.insurerKey,
        'Selling Price / Premium': plan.premium,
      }
    : undefined
