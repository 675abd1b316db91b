import { refundNews } from './data/messages.ts'
import { policies, type Policy, toLocalTime } from './data/policies.ts'
import { type Refund, refunds } from './data/refunds.ts'
import { users } from './data/users.ts'
import { carrierNumberOf, offerOf } from './policies.ts'
import { tell } from './push.ts'
import type { State } from './state.ts'
import { dong } from './text.ts'

const TRANSFER_TIME = 5 * 86_400_000

const toTimestamp = (time: number | undefined) => (time === undefined ? '' : toLocalTime(time))

export const refundOf = ({ number }: Policy, state: State) =>
  state.of(refunds).find(({ policyNumber }) => policyNumber === number)

/** When the money has arrived; nothing as long as it hasn't. */
const paidAt = ({ submittedAt }: Refund, state: State) =>
  submittedAt !== undefined && state.now() > submittedAt + TRANSFER_TIME
    ? submittedAt + TRANSFER_TIME
    : undefined

/** Lets people know how it stands with the money for a cancelled policy. */
export function tellOfRefund(refund: Refund, state: State) {
  const policy = state.of(policies).find(({ number }) => number === refund.policyNumber)
  if (!policy) return
  const about = [offerOf(policy).product.name, carrierNumberOf(policy)] as const
  const news = paidAt(refund, state)
    ? refundNews.paid(...about, dong(refund.amount))
    : refundNews.cancelled(...about)
  tell(policy.userId, 'policy', state, news)
}

/** Those whose money has arrived in the meantime are told so. */
export function payRefunds(state: State) {
  for (const refund of state.of(refunds)) {
    if (refund.isPaidTold || !paidAt(refund, state)) continue
    refund.isPaidTold = true
    tellOfRefund(refund, state)
  }
}

/** A refund as the app reads it; the money arrives some days after it is known where it goes. */
export function toRefundRecord(policy: Policy, refund: Refund, state: State) {
  const { plan, product } = offerOf(policy)
  const holder = state.of(users).find(({ id }) => id === policy.userId)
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
      premium: policy.paid ?? policy.premium,
    },
    issueDate: policy.from,
    expiringDate: policy.to,
    cancellationDate: toTimestamp(refund.cancelledAt),
    cancellationReason: refund.reason[holder?.language === 'en' ? 0 : 1],
    refundAmount: refund.amount,
    refundChannelName: refund.channel,
    refundPaymentChannel: refund.partner,
    ...refund.account,
    refundCreatedAt: toTimestamp(refund.cancelledAt),
    refundSubmittedAt: toTimestamp(refund.submittedAt),
    refundDate: toTimestamp(paidAt(refund, state)),
  }
}
