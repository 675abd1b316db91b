import { isDenial, type Answer } from '@/backend'

import type { BillGenerationResponse } from './records'

/** `unknown`: the backend couldn't tell. The money may have arrived, so the user isn't asked to pay again. */
export type Verdict = 'issued' | 'paid' | 'notPaid' | 'unknown'

/** What a check or a poll says of the payment. */
export function verdictOf(answer: Answer<BillGenerationResponse>): Verdict {
  const { data } = answer
  if (!data) return isDenial(answer) ? 'notPaid' : 'unknown'
  const { policyNumber, isSuccess = false } = data
  if (policyNumber && typeof policyNumber === 'string') return 'issued'
  if (isSuccess === true || data.paymentSucceeded === true) return 'paid'
  // An answer of another form, or an empty one, doesn't deny that the money is there.
  const isDenied = !isSuccess && !Array.isArray(data) && Object.keys(data).length > 0
  return isDenied ? 'notPaid' : 'unknown'
}
