export { PolicyRefundInformation } from './RefundInformation'
export { RefundFlowService } from './service'
