/*
 * Sends one tracking event for each of the two compared plans, joining the gateway's figures with
 * the sub-category and product name known to the app. The sub-categories are read from the store
 * at the time of the call.
 */
import { getProductConfig } from '@/backend'
import { getMatchingLanguage, matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import type { Comparison, Pair } from './comparisonOf'

/** Tells which plans people weigh against each other, one after the other. */
export function trackComparison({ products }: Comparison, pair: Pair) {
  const subCategories = PlanSelectors.subCategoriesSelector(RootStore.getState())
  // Without sub-categories no event is sent, rather than two that lack their category.
  if (!subCategories.length) return
  products.forEach(({ PlanName, CarrierId, Premium }, side) => {
    // The products were put in the order of the pair beforehand, so the same index finds the
    // product id that belongs to each.
    const subCategory = findBy(subCategories, 'productId', pair[side]?.productId)
    const name = getProductConfig(subCategory?.productId)?.name
    setCTCustomEvent(EventNameTrackEnum.ProductsCompared, {
      [EventPropsTrackEnum.Category]: subCategory
        ? getMatchingLanguage(subCategory.subCategoryNameVi, subCategory.subCategoryNameEn)
        : null,
      [EventPropsTrackEnum.ProductName]: matchingText(name),
      [EventPropsTrackEnum.ProductPlan]: PlanName,
      [EventPropsTrackEnum.Insurer]: CarrierId,
      [EventPropsTrackEnum.SellingPricePremium]: Premium,
    })
  })
}
