export { answersBeforeQuote, answersFor } from './answers'
export { plansIn } from './catalogue'
export {
  getCategoryIdAndSubByProductId,
  getEventsTrackByPlan,
  getPlanName,
  getProductName,
  getSubCategoryIdByProductId,
  subCategoryOf,
} from './cataloguePlan'
export {
  buyAtOnce,
  globalGoToPlanDetail,
  navigationToPlanDetail,
  openPlansBeside,
  showPlanDetail,
} from './openPlan'
export { quotePlan, type QuoteRequest } from './detail'
export { gatewayLanguage } from './gatewayLanguage'
export { PlanService } from './service'
export { isSamePlan, PlanSelectors } from './state'
export * from './summary'
export { getListTags } from './tags'
export type * from './types'
export { sortAndGroupWaitingPrtiod } from './waitingPeriods'
export { WishHeart } from './WishHeart'
export { removeWish } from './wishes'
export { usePlanQuote, type PlanQuote } from './usePlanQuote'
