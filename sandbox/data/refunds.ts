import { policies } from './policies.ts'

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
  reason: string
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

const numberOf = (userId: string, planId: string) => {
  const policy = policies.find((each) => each.userId === userId && each.planId === planId)
  if (!policy?.isCancelled) throw new Error(`User ${userId} has cancelled no policy of ${planId}`)
  return policy.number
}

export const refunds: Refund[] = [
  {
    policyNumber: numberOf('1001', 'CSP_1'),
    amount: 168_000,
    reason: 'Đã bán điện thoại',
    channel: 'Orvanta',
    cancelledAt: daysAgo(6),
  },
  {
    policyNumber: numberOf('1001', 'PTI-FA_1'),
    amount: 52_000,
    reason: 'Đã có hợp đồng khác',
    channel: 'Partner',
    partner: 'MoMo',
    cancelledAt: daysAgo(3),
    submittedAt: daysAgo(3),
  },
  {
    policyNumber: numberOf('1002', 'VBI-CA_1'),
    amount: 240_000,
    reason: 'Không còn nhu cầu',
    channel: 'Insurer',
    cancelledAt: daysAgo(70),
    account: {
      bankName: 'Ngân hàng Á Châu',
      bankBranchName: 'Hoàn Kiếm',
      accountNumber: '205778899',
      accountHolder: 'Tran Quoc Bao',
    },
    submittedAt: daysAgo(68),
    isPaidTold: true,
  },
  {
    policyNumber: numberOf('1012', 'BMI-CA_1'),
    amount: 950_000,
    reason: 'Không còn nhu cầu',
    channel: 'Insurer',
    cancelledAt: daysAgo(2),
  },
  {
    policyNumber: numberOf('1012', 'PVI-PA_1'),
    amount: 61_000,
    reason: 'Đã có hợp đồng khác',
    channel: 'Orvanta',
  },
]
