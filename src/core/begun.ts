import { defineState } from './state'
import type { ClaimChoice, ClaimMember, PolicyToClaim, RenewalRequest } from './steps'

/** What the user began last. Where the identity has to be proved first, it is begun again after that. */
type Begun =
  | { kind: 'purchase' }
  | { kind: 'renewal'; request: RenewalRequest; from?: string }
  | { kind: 'claim'; policy: PolicyToClaim; members: readonly ClaimMember[]; choice?: ClaimChoice }

const begun = defineState({
  name: 'begun',
  initial: { last: undefined as Begun | undefined },
  user: 'all',
})

export const noteBegun = (last: Begun) => begun.write({ last })
export const lastBegun = () => begun.read().last
