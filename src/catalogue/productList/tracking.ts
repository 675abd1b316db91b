import { getMatchingLanguage } from '@/core/language'
import { RootStore } from '@/core/state'
import { chipTitle, SearchResultsSelectors, type FilterChip, type ListedPlan } from '@/search'
import { EventNameTrackEnum, setCTCustomEvent } from '@/tracking'

/** Tells by which criteria people find the plan that they look at. */
export function trackFilteredPlan(plan: ListedPlan, chips: readonly FilterChip[]) {
  if (!chips.length) return
  setCTCustomEvent(EventNameTrackEnum.Searched, {
    'Search filters': chips.map(chipTitle),
    Keyword: SearchResultsSelectors.keywordSearchResultSelector(RootStore.getState()),
    'Product Name': getMatchingLanguage(plan.productNameVi, plan.productNameEn),
    Insurer: plan.insurerKey,
    'Product Plan': getMatchingLanguage(plan.planNameVi, plan.planNameEn),
    'Category Name': getMatchingLanguage(plan.subCategoryNameVi, plan.subCategoryNameEn),
    'Selling Price / Premium': plan.premium,
  })
}
