import { I18n } from '@/i18n'

/** What is paid back for a cancelled policy. */
export interface RefundRecord {
  id?: string | number
  /** The policy's number in the insurance core, which tells refunds apart. */
  ebaoPolicyNo?: string
  proposalNumber?: string
  /** The number that the customer knows. */
  policyNo?: string
  policyHolder?: string
  productId?: string
  product?: {
    insurerKey?: string
    productNameVi?: string
    productNameEn?: string
    planNameVi?: string
    planNameEn?: string
    sumInsured?: number
    premium?: number
  } | null
  issueDate?: string | null
  expiringDate?: string | null
  cancellationDate?: string | null
  cancellationReason?: string | null
  refundAmount?: number | null
  refundChannelName?: string | null
  /** The partner who pays. */
  refundPaymentChannel?: string | null
  bankName?: string | null
  bankBranchName?: string | null
  accountNumber?: string | null
  accountHolder?: string | null
  refundCreatedAt?: string | null
  refundSubmittedAt?: string | null
  refundDate?: string | null
}

const isBlank = (text: string | null | undefined) => !text?.trim()

const hasAccount = ({ accountNumber, bankName, accountHolder }: RefundRecord) =>
  ![accountNumber, bankName, accountHolder].some(isBlank)

/** 1: the policy is being cancelled; 2: bank details are wanted; 3: the refund is on its way; 4: it is paid. */
export function getRefundCurrentStep(refund: RefundRecord | null | undefined) {
  if (!refund) return 1
  if (!isBlank(refund.refundDate)) return 4
  if (!refund.cancellationDate) return 1
  return isBlank(refund.cancellationDate) || !hasAccount(refund) ? 2 : 3
}

const isPaidBy = ({ refundChannelName }: RefundRecord, channel: string) =>
  refundChannelName?.toLowerCase() === channel

/** Who pays, under the name that customers know. */
function channelOf(refund: RefundRecord) {
  if (isPaidBy(refund, 'partner')) return I18n.refundByPartner
  if (isPaidBy(refund, 'insurer')) return I18n.insurer
  const name = refund.refundChannelName ?? ''
  const known = name.toLowerCase()
  return known.includes('orvanta') ? known.replace('orvanta', () => I18n.tavaro24) : name
}

/** How a refund stands, for whoever shows it. */
export function viewRefund(refund: RefundRecord) {
  const isPartner = isPaidBy(refund, 'partner')
  const own = getRefundCurrentStep(refund)
  const isPaid = own === 4
  /** A partner pays back the way that the premium came. */
  const step = isPartner && !isPaid ? 3 : own
  const lacksAccount = step === 2
  return {
    step,
    isPaid,
    isPartner,
    isInsurer: isPaidBy(refund, 'insurer'),
    channel: channelOf(refund),
    /** The same by name, where a partner pays. */
    payer: (isPartner && refund.refundPaymentChannel) || channelOf(refund),
    /** The money waits for a bank account. */
    lacksAccount,
    /** The refund's own page asks for it even before the cancellation has a date, but only once. */
    asksForAccount: lacksAccount || (step === 1 && !hasAccount(refund)),
    /** Only the policy's page shows the account of a partner's refund. */
    hasAccountRows: own !== 2,
  }
}
