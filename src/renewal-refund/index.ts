export {
  RenewalFlowSelectors,
  setDisplayRenewalLottery,
  setRenewalCampaign,
  type RenewalCampaign,
} from './campaign'
export {
  getRefundCurrentStep,
  getRefundCurrentStepStatus,
  RefundStatusEnum,
  type RefundRecord,
} from './refundStep'
