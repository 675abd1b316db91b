import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { createSelector, defineState, type RootState } from '@/core/state'

import type { CataloguePlan, GiftOffer, PlanKey, ProductTagLink, PromotionTag, SubCategory } from './types'

export const PLAN_STATE_NAME = 'plan'

const initial = {
  /** The whole catalogue, with the products that aren't offered any more. */
  rawPlans: [] as CataloguePlan[],
  subCategories: [] as SubCategory[],
  promotionTag: [] as PromotionTag[],
  promotionProductTag: [] as ProductTagLink[],
  /** What the user gets a second one of. */
  plansB1G1: [] as GiftOffer[],
  wishlistIds: [] as PlanKey[],
  /** The plan that is being looked at or bought, as the catalogue has it. */
  specifyPlan: undefined as CataloguePlan | undefined,
}
export type PlanState = typeof initial

const plan = defineState({
  name: PLAN_STATE_NAME,
  initial,
  user: ['plansB1G1', 'wishlistIds', 'specifyPlan'],
})
const { field } = plan
export const { read: readPlanState, write: writePlanState } = plan

export const isSamePlan = (one: PlanKey, other: PlanKey) =>
  one.planId === other.planId && one.productId === other.productId

/** What is left of a list without the products that are hidden at the moment. */
const shown = <Item extends { productId?: string }>(list: (state: RootState) => Item[]) =>
  createSelector([list, OfflineSettingSelector.excludeProductsForBrowseSelector], (items) =>
    OfflineSettingService.filterProductCanShow(items),
  )

export const PlanSelectors = {
  rawPlansSelector: field('rawPlans'),
  /** The plans on offer. */
  subCategoryPlansSelector: shown(field('rawPlans')),
  subCategoriesSelector: shown(field('subCategories')),
  specificPlanSelector: field('specifyPlan'),
  plansB1G1Selector: field('plansB1G1'),
  promotionTagSelector: field('promotionTag'),
  productionTagSelector: field('promotionProductTag'),
  wishlistSelector: field('wishlistIds'),
  wishListPlansSelector: createSelector([field('wishlistIds'), field('rawPlans')], (wishes, plans) =>
    wishes.flatMap((wish) => plans.find((one) => isSamePlan(one, wish)) ?? []),
  ),
}
