/*
 * Gathers from the state, anew at each call, who claims, under which policy and for which insured
 * member. The user is found first, because the policy is looked up for that user, and the member
 * is then sought in the record made of that policy. An unknown user or member ends in a 404
 * refusal.
 */
import type { Claim } from '../data/claims/claims.ts'
import { personOf } from '../data/policies.ts'
import { users } from '../data/users.ts'
import { refuse } from '../feature.ts'
import { findPolicy, toMember } from '../policies.ts'
import { toPolicyRecord } from '../policyRecord.ts'
import type { State } from '../state.ts'

export type Member = ReturnType<typeof toMember>

/** Whom and what a claim is about. */
export function circumstancesOf(
  { userId, policyId, memberId }: Pick<Claim, 'userId' | 'policyId' | 'memberId'>,
  state: State,
) {
  const user = state.of(users).find(({ id }) => id === userId)
  if (!user) throw refuse(404, 'USER_NOT_EXIST(404001)')
  const policy = toPolicyRecord(findPolicy(String(policyId), user, state), state)
  // Only members of this very policy count, so an id from another one is refused.
  const insured = policy.insuredMembers.find(({ id }) => id === memberId)
  if (!insured) throw refuse(404, 'POLICY_MEMBER_NOT_EXISTED(404024)')
  const { mobileNumber, language } = user
  return { claimant: toMember(personOf(user), 'PO', 0), mobileNumber, language, policy, insured }
}

export type Circumstances = ReturnType<typeof circumstancesOf>
