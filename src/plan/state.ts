import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { createSelector, defineState, type RootState } from '@/core/state'

import type { CataloguePlan, GiftOffer, PlanKey, ProductTagLink, PromotionTag, SubCategory } from './types'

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
  name: 'plan',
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

const keyOf = ({ planId, productId }: Partial<PlanKey>) => `${productId} ${planId}`

/** The first plan of the catalogue for each key. */
function firstBy(plans: readonly CataloguePlan[], key: (plan: CataloguePlan) => string | undefined) {
  const found = new Map<string | undefined, CataloguePlan>()
  for (const plan of plans) if (!found.has(key(plan))) found.set(key(plan), plan)
  return found
}

/** Finds plans without a search through the whole catalogue, which is long. */
const planFinder = createSelector([field('rawPlans')], (plans) => {
  const [byKey, byProduct, bySubCategory] = [
    firstBy(plans, keyOf),
    firstBy(plans, ({ productId }) => productId),
    firstBy(plans, ({ subCategoryId }) => subCategoryId),
  ]
  return {
    plan: (key: Partial<PlanKey>) => byKey.get(keyOf(key)),
    firstOfProduct: (productId: string | undefined) => byProduct.get(productId),
    firstOfSubCategory: (subCategoryId: string | undefined) => bySubCategory.get(subCategoryId),
  }
})

export const PlanSelectors = {
  rawPlansSelector: field('rawPlans'),
  planFinderSelector: planFinder,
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
