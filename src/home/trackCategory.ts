/*
 * Reports that a category was viewed, with its name in the current language taken from the store.
 */
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

export function trackCategory(categoryId: string) {
  const subCategories = PlanSelectors.subCategoriesSelector(RootStore.getState())
  // Until subcategories are loaded nothing is reported. An id not found among loaded ones is
  // reported with a null name.
  if (!subCategories.length) return
  const category = findBy(subCategories, 'categoryId', categoryId)
  setCTCustomEvent(EventNameTrackEnum.CategoryViewed, {
    [EventPropsTrackEnum.CategoryName]: category
      ? getMatchingLanguage(category.categoryNameVi, category.categoryNameEn)
      : null,
  })
}
