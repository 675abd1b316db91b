import { selectTold } from '@/answers'
import { isEqual } from '@/core/equal'
import { createSelector, defineState, type RootState } from '@/core/state'
import { PlanSelectors, type CataloguePlan } from '@/plan'

import { noFilter, type Filter } from './filter/types'
import { figuresFor, listPlans, type ListedPlan } from './quotes/quotes'

export const SEARCH_RESULT_STATE_NAME = 'search'

/** A plan kept for comparison, with the figures it had on the list. */
export interface ShortlistedPlan extends ListedPlan {
  /** One of the two to compare. */
  isSelectedForComparator?: boolean
  /** When it became that, in milliseconds. */
  timeSelectedOnShortlisted?: number
}

const initial = {
  /** What the last search found. No later run of the app shows it, and it may be long. */
  searchResults: [] as CataloguePlan[],
  keyword: undefined as string | undefined,
  /** A guest's keywords, the latest first. */
  recentSearch: [] as string[],
  /** The user's keywords as the backend keeps them, the latest first. */
  userRecentSearch: [] as string[],
  filter: noFilter,
  addedItems: [] as ShortlistedPlan[],
  /** A product list was opened by choice, so that it may explain its prices. */
  isFirstRender: false,
}
export type SearchState = typeof initial

const search = defineState({
  name: SEARCH_RESULT_STATE_NAME,
  initial,
  user: ['searchResults', 'keyword', 'recentSearch', 'userRecentSearch', 'filter', 'addedItems'],
  passing: ['searchResults', 'filter'],
})
const { field } = search
export const { read: readSearchState, write: writeSearchState } = search

const subCategoryIdSelector = (state: RootState) => search.select(state).filter.subCategoryId

export const SearchResultsSelectors = {
  searchResultsSelector: field('searchResults'),
  keywordSearchResultSelector: field('keyword'),
  /** Every plan of the product list that is open, whatever its filter. */
  listedPlansSelector: createSelector(
    [
      PlanSelectors.subCategoryPlansSelector,
      (state) => selectTold(subCategoryIdSelector(state))(state).quotes,
      subCategoryIdSelector,
    ],
    listPlans,
  ),
}
export const SearchFilterSelector = {
  searchFilterSelector: field('filter'),
  /** The same for every list, so that opening one doesn't draw it twice. */
  criteriaSelector: createSelector(
    [field('filter')],
    (filter): Filter => ({ ...filter, subCategoryId: '' }),
    {
      memoizeOptions: { resultEqualityCheck: isEqual },
    },
  ),
}
export const AddedItemsSelector = {
  /** Without those that can't be had any more since other answers were told. */
  addedItemsSelector: createSelector(
    [field('addedItems'), (state) => selectTold(field('addedItems')(state)[0]?.subCategoryId)(state).quotes],
    (plans, quotes) => (quotes ? plans.filter((plan) => figuresFor(quotes, plan)) : plans),
  ),
}
export const IsFirstRenderSelector = { isFirstRenderSelector: field('isFirstRender') }
export const RecentSearchSelector = { recentSearchSelector: field('recentSearch') }
export const UserRecentSearchSelector = { userRecentSearchSelector: field('userRecentSearch') }
