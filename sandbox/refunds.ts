import { type Policy, toLocalTime } from './data/policies.ts'
import { type Refund, refunds } from './data/refunds.ts'
import { carrierNumberOf, offerOf } from './policies.ts'
import type { State } from './state.ts'

const TRANSFER_TIME = 5 * 86_400_000

const toTimestamp = (time: number | undefined) => (time === undefined ? '' : toLocalTime(time))

export const refundOf = ({ number }: Policy, state: State) =>
  state.of(refunds).find(({ policyNumber }) => policyNumber === number)

/** A refund as the app reads it; the money arrives some days after it is known where it goes. */
export function toRefundRecord(policy: Policy, refund: Refund, state: State) {
  const { plan, product } = offerOf(policy)
  const { submittedAt } = refund
  const isPaid = submittedAt !== undefined && state.now() > submittedAt + TRANSFER_TIME
  return {
    id: refund.policyNumber,
    ebaoPolicyNo: policy.number,
    proposalNumber: policy.proposalNumber,
    policyNo: carrierNumberOf(policy),
    policyHolder: policy.holder.name,
    productId: product.id,
    product: {
      insurerKey: product.insurer,
      productNameVi: plan.productNameVi,
      productNameEn: plan.productNameEn,
      planNameVi: plan.planNameVi,
      planNameEn: plan.planNameEn,
      sumInsured: policy.sumInsured,
      premium: policy.premium,
    },
    issueDate: policy.from,
    expiringDate: policy.to,
    cancellationDate: toTimestamp(refund.cancelledAt),
    cancellationReason: refund.reason,
    refundAmount: refund.amount,
    refundChannelName: refund.channel,
    refundPaymentChannel: refund.partner,
    ...refund.account,
    refundCreatedAt: toTimestamp(refund.cancelledAt),
    refundSubmittedAt: toTimestamp(submittedAt),
    refundDate: isPaid ? toTimestamp(submittedAt + TRANSFER_TIME) : '',
  }
}
