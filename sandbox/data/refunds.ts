import type { Text } from './catalogue/subCategories.ts'
import { fromLocalTime, policies, type Policy } from './policies.ts'

export interface BankAccount {
  bankName: string
  /** Only insurers ask for it. */
  bankBranchName?: string
  accountNumber: string
  accountHolder: string
}

/** What is paid back for a cancelled policy. */
export interface Refund {
  policyNumber: string
  amount: number
  reason: Text
  /** The insurer pays, the company behind the app, or the partner who took the premium. */
  channel: 'Insurer' | 'Orvanta' | 'Partner'
  partner?: string
  /** Nothing while the insurer hasn't agreed. */
  cancelledAt?: number
  account?: BankAccount
  /** When it was known where the money goes. */
  submittedAt?: number
  /** The customer knows that the money has arrived. */
  isPaidTold?: boolean
}

const DAY = 86_400_000
const daysAgo = (days: number) => Date.now() - days * DAY

/** Why people leave. */
export const reasons = {
  sold: ['I have sold the phone', 'Đã bán điện thoại'],
  covered: ['I have another policy', 'Đã có hợp đồng khác'],
  unneeded: ['I no longer need it', 'Không còn nhu cầu'],
} as const

/** What was paid for the days that are left, in hundreds unless that is all of it. */
export function restOf({ from, to, paid, premium }: Policy, cancelledAt: number) {
  const [start, end] = [fromLocalTime(from), fromLocalTime(to)]
  const daysUntilEnd = (time: number) => Math.max(0, Math.ceil((end - time) / DAY))
  const share = daysUntilEnd(cancelledAt) / daysUntilEnd(start)
  return share < 1 ? Math.floor(((paid ?? premium) * share) / 100) * 100 : (paid ?? premium)
}

const refund = (
  userId: string,
  planId: string,
  days: number | undefined,
  more: Pick<Refund, 'reason' | 'channel'> & Partial<Refund>,
): Refund => {
  const policy = policies.find((each) => each.userId === userId && each.planId === planId)
  if (!policy?.isCancelled) throw new Error(`User ${userId} has cancelled no policy of ${planId}`)
  return {
    policyNumber: policy.number,
    amount: restOf(policy, daysAgo(days ?? 0)),
    ...(days !== undefined && { cancelledAt: daysAgo(days) }),
    ...more,
  }
}

export const refunds: Refund[] = [
  refund('1001', 'CSP_1', 6, {
    reason: reasons.sold,
    channel: 'Orvanta',
  }),
  refund('1001', 'PTI-FA_1', 3, {
    reason: reasons.covered,
    channel: 'Partner',
    partner: 'MoMo',
    submittedAt: daysAgo(3),
  }),
  refund('1002', 'VBI-CA_1', 70, {
    reason: reasons.unneeded,
    channel: 'Insurer',
    account: {
      bankName: 'Ngân hàng Á Châu',
      bankBranchName: 'Hoàn Kiếm',
      accountNumber: '205778899',
      accountHolder: 'Tran Quoc Bao',
    },
    submittedAt: daysAgo(68),
    isPaidTold: true,
  }),
  refund('1012', 'BMI-CA_1', 2, {
    reason: reasons.unneeded,
    channel: 'Insurer',
  }),
  refund('1012', 'PVI-PA_1', undefined, {
    reason: reasons.covered,
    channel: 'Orvanta',
  }),
]
