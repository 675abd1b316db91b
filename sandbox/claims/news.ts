import type { Claim } from '../data/claims/claims.ts'
import { claimNews } from '../data/messages.ts'
import { tell } from '../push.ts'
import type { State } from '../state.ts'
import { statusOf } from './record.ts'

/** Lets the claimant know how the claim stands. */
export function tellOfClaim(claim: Claim, state: State) {
  const status = statusOf(claim, state)
  if (status !== 'SUBMITTED') tell(claim.userId, 'claims', state, claimNews[status])
}
