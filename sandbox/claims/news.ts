import type { Claim } from '../data/claims/claims.ts'
import { about, claimNews } from '../data/messages.ts'
import { tell } from '../push.ts'
import type { State } from '../state.ts'
import { statusOf, summarize } from './record.ts'

/** Lets the claimant know how the claim stands. */
export function tellOfClaim(claim: Claim, state: State) {
  const status = statusOf(claim, state)
  if (status === 'SUBMITTED') return
  const { claimId } = summarize(claim, state)
  const isInCash = status === 'DONE' && claim.answers.claimPayoutMethod === 'cash'
  const news = claimNews[isInCash ? 'DONE_IN_CASH' : status]
  tell(claim.userId, 'claims', state, about([claimId, claimId], news))
}
