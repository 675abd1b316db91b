export {
  getRefundCurrentStep,
  getRefundCurrentStepStatus,
  RefundStatusEnum,
  type RefundRecord,
} from './refundStep'
