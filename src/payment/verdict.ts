import { isRefusal, type Answer } from '@/backend'

import type { BillGenerationResponse } from './records'

/** `unknown`: nobody could tell. The money may have arrived, so nobody is asked to pay again. */
export type Verdict = 'issued' | 'paid' | 'notPaid' | 'unknown'

/** What a bill, a check or a poll says of the payment. */
export function verdictOf(answer: Answer<BillGenerationResponse>): Verdict {
  const { data, error } = answer
  if (data?.policyNumber) return 'issued'
  if (data?.isSuccess || data?.paymentSucceeded) return 'paid'
  return data || (error && isRefusal(answer)) ? 'notPaid' : 'unknown'
}
