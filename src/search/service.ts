/*
 * Gathers the writes to the search state under one object, together with those of the shortlist.
 * Each method hands over only the part that it changes; where the new value depends on the old
 * one, the state is read right before the write.
 */
import { withoutCriterion, type FilterChip } from './filter/criteria'
import { noFilter, type FilterOption, type PriceRange } from './filter/types'
import { shortlist } from './shortlist'
import { readSearchState, writeSearchState, type SearchState } from './state'

const MOST_KEYWORDS = 4

/**
 * Replaces the whole value under one name; nothing is merged.
 */
const set =
  <Name extends keyof SearchState>(name: Name) =>
  (value: SearchState[Name]) =>
    writeSearchState({ [name]: value })

/**
 * Changes one criterion and copies the others, sub-category included.
 */
const setCriterion =
  <Value>(name: 'filterFees' | 'filterKeywords') =>
  (value: Value) =>
    writeSearchState({ filter: { ...readSearchState().filter, [name]: value } })

const keywordsWithout = (keyword: string) =>
  readSearchState().recentSearch.filter((known) => known !== keyword)

/** What the user searches for, filters by and compares. */
export const SearchSettingService = {
  ...shortlist,

  /** Tells which product list is open. What was asked of another one, and its plans to compare, don't apply. */
  saveSubCategoryId(subCategoryId: string) {
    // The two checks are separate, as either part may still belong to another list. When the same
    // list opens again nothing is written, so its filter stays.
    const { filter, addedItems } = readSearchState()
    if (filter.subCategoryId !== subCategoryId) writeSearchState({ filter: { ...noFilter, subCategoryId } })
    if (addedItems.some((plan) => plan.subCategoryId !== subCategoryId)) writeSearchState({ addedItems: [] })
  },
  // The sub-category says which list is open and is no choice of the user, so it outlasts the
  // reset.
  resetStateFilter: () =>
    writeSearchState({ filter: { ...noFilter, subCategoryId: readSearchState().filter.subCategoryId } }),
  saveStateFilter: set('filter'),
  saveStateFilterPriceRanges: setCriterion<PriceRange>('filterFees'),
  saveStateFilterKeyWord: setCriterion<readonly FilterOption[]>('filterKeywords'),
  removeCriterion: (chip: FilterChip) =>
    writeSearchState({ filter: withoutCriterion(readSearchState().filter, chip) }),
  updateFirstRenderProduct: set('isFirstRender'),

  saveSearchResult: set('searchResults'),
  setSearchKeyword: set('keyword'),
  // A known word moves to the front and isn’t listed twice: with a, b, c, d, pushing c gives c, a,
  // b, d, and pushing e gives e, a, b, c.
  pushKeyWorkRecentSearch: (keyword: string) =>
    writeSearchState({ recentSearch: [keyword, ...keywordsWithout(keyword)].slice(0, MOST_KEYWORDS) }),
  removeKeyWorkRecentSearch: (keyword: string) =>
    writeSearchState({ recentSearch: keywordsWithout(keyword) }),
  setUserRecentSearch: set('userRecentSearch'),
}
