import { resetNavigation, ScreenEnum } from '@/core/navigation'

import type { PaymentResult } from './records'
import type { Verdict } from './verdict'

export const showIssued = (policy: PaymentResult) => resetNavigation(ScreenEnum.PaymentSuccess, policy)
/** Goes on asking for the policy. */
export const showProcessing = (result: PaymentResult = {}) =>
  resetNavigation(ScreenEnum.PaymentProgressing, { result })
const showFailed = (result: PaymentResult = {}) => resetNavigation(ScreenEnum.PaymentFaild, { result })

/** The page for what is known of a payment. */
export function showOutcome(verdict: Verdict, result?: PaymentResult) {
  if (verdict === 'issued' && result) showIssued(result)
  else if (verdict === 'notPaid') showFailed(result)
  else showProcessing(result)
}
