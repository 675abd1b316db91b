export {
  excludesBenefitOutOfPolicyBenefit,
  getChildrenOfWhatsIncluded,
  groupBenefit,
  sortAndGroupWaitingPrtiod,
} from './benefitLists'
export { getEventsTrackByPlan, getPlanName, getProductName, type CataloguePlan } from './cataloguePlan'
export * from './summary'
export { getListTags } from './tags'
