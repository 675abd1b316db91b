export {
  excludesBenefitOutOfPolicyBenefit,
  getChildrenOfWhatsIncluded,
  groupBenefit,
  sortAndGroupWaitingPrtiod,
} from './benefitLists'
export { getEventsTrackByPlan, getPlanName, getProductName, type CataloguePlan } from './cataloguePlan'
export { globalGoToPlanDetail, navigationToPlanDetail, type PlanReference } from './openPlan'
export * from './summary'
export { getListTags } from './tags'
