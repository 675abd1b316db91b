export { EffectiveDateNote } from './cards/EffectiveDateNote'
export { premiumLabel } from './cards/figures'
export { GroupCard } from './cards/GroupCard'
export { HeaderSubCategory } from './cards/HeaderSubCategory'
export { MoreOrLess } from './cards/MoreOrLess'
export { PlanCard } from './cards/PlanCard'
export { cardFor, cardsOf, type CardInList } from './cards/variants'
export { chipTitle, type FilterChip } from './filter/criteria'
export { getTagKeyWord, TagEnum, TagId } from './filter/tags'
export {
  FilterPropertyEnum,
  type Filter,
  type FilterOption,
  type FilterProperty,
  type PriceRange,
} from './filter/types'
export {
  arrangePlans,
  groupKey,
  sortBy,
  SortStatus,
  statusOf,
  type ProductList,
  type Sorting,
  type SortKey,
} from './productList'
export { SearchProductService } from './productService'
export type { QuoteListRequest } from './quotes/load'
export { listPlans, type ListedPlan } from './quotes/quotes'
export { SearchSettingService } from './service'
export { isShortlisted } from './shortlist'
export {
  AddedItemsSelector,
  IsFirstRenderSelector,
  RecentSearchSelector,
  SearchFilterSelector,
  SearchResultsSelectors,
  UserRecentSearchSelector,
  type ShortlistedPlan,
} from './state'
export { CompareTray } from './compare/CompareTray'
export { useHotKeywords } from './useHotKeywords'
