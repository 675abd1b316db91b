/*
 * Picks the message for a claim's status and pushes it to the claimant, while a claim that is
 * still SUBMITTED stays silent. The claim number comes from summarize, which has one for any other
 * status.
 */
import type { Claim } from '../data/claims/claims.ts'
import { about, claimNews, withAmounts } from '../data/messages.ts'
import { tell } from '../push.ts'
import type { State } from '../state.ts'
import { statusOf, summarize } from './record.ts'

/** Lets the claimant know how the claim stands. */
export function tellOfClaim(claim: Claim, state: State) {
  const status = statusOf(claim, state)
  if (status === 'SUBMITTED') return
  const { claimId, claimAmount } = summarize(claim, state)
  const isInCash = status === 'DONE' && claim.answers.claimPayoutMethod === 'cash'
  const news = claimNews[isInCash ? 'DONE_IN_CASH' : status]
  const { approvedAmount } = claim
  // An approved amount of 0 counts as well, hence the test for undefined.
  const isCut = approvedAmount !== undefined && (status === 'APPROVED' || status === 'DONE')
  const message = isCut ? withAmounts(news, approvedAmount, Number(claimAmount)) : news
  tell(claim.userId, 'claims', state, about([claimId, claimId], message))
}
