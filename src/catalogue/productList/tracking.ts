/*
 * Reports a search event for a plan that was found with filter chips on, joining the plan's own
 * data with the keyword that the store holds at the moment of the call.
 */
import { getMatchingLanguage } from '@/core/language'
import { RootStore } from '@/core/state'
import { chipTitle, SearchResultsSelectors, type FilterChip, type ListedPlan } from '@/search'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

/** Tells by which criteria people find the plan that they look at. */
export function trackFilteredPlan(plan: ListedPlan, chips: readonly FilterChip[]) {
  // Without chips nothing is sent, not even when a keyword is set, so the event stands for
  // filtered finds only.
  if (!chips.length) return
  setCTCustomEvent(EventNameTrackEnum.Searched, {
    [EventPropsTrackEnum.SearchFilters]: chips.map(chipTitle),
    [EventPropsTrackEnum.Keyword]: SearchResultsSelectors.keywordSearchResultSelector(RootStore.getState()),
    [EventPropsTrackEnum.ProductName]: getMatchingLanguage(plan.productNameVi, plan.productNameEn),
    [EventPropsTrackEnum.Insurer]: plan.insurerKey,
    [EventPropsTrackEnum.ProductPlan]: getMatchingLanguage(plan.planNameVi, plan.planNameEn),
    [EventPropsTrackEnum.CategoryName]: getMatchingLanguage(plan.subCategoryNameVi, plan.subCategoryNameEn),
    [EventPropsTrackEnum.SellingPricePremium]: plan.premium,
  })
}
