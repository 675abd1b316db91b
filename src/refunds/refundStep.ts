/**
 * Places a refund on a scale of four steps from its own fields alone and turns that step into a
 * status word, so the status can't disagree with the step.
 */
export const RefundStatusEnum = {
  ProfileBankInformation: 'profileBankInformation',
  InProgress: 'inProgress',
  Completed: 'completed',
  Undefined: 'undefined',
} as const

export interface RefundRecord {
  cancellationDate?: string | null
  accountNumber?: string | null
  bankName?: string | null
  accountHolder?: string | null
  refundDate?: string | null
}

/**
 * Spaces alone count as blank: '  ' trims to '', so such a bank name is still wanted.
 */
const isBlank = (text: string | null | undefined) => !text?.trim()

/** 1: the policy is being cancelled; 2: bank details are wanted; 3: the refund is on its way; 4: it is paid. */
export function getRefundCurrentStep(refund: RefundRecord | null | undefined) {
  if (!refund) return 1
  // The refund date decides first, so a paid refund is at 4 even when its account fields are
  // missing.
  if (!isBlank(refund.refundDate)) return 4
  if (!refund.cancellationDate) return 1
  const { cancellationDate, accountNumber, bankName, accountHolder } = refund
  return [cancellationDate, accountNumber, bankName, accountHolder].some(isBlank) ? 2 : 3
}

export function getRefundCurrentStepStatus(refund: RefundRecord | null | undefined) {
  const step = getRefundCurrentStep(refund)
  // Steps 1 and 3 share InProgress; the step is needed to tell them apart.
  if (step === 4) return RefundStatusEnum.Completed
  return step === 2 ? RefundStatusEnum.ProfileBankInformation : RefundStatusEnum.InProgress
}
