/*
 * Derives a referral code from a user's id, and finds the way back from a code or an invited
 * number to the referrer. Looking up an invitation stores an empty record for a user who has none,
 * so even a search for the referrer writes to the state.
 */
import { referrers } from './data/referrals.ts'
import { type User, users } from './data/users.ts'
import type { State } from './state.ts'

/**
 * Id "1001" gives TAV000001001; an id longer than nine characters is kept whole.
 */
export const referralCodeOf = ({ id }: User) => `TAV${id.padStart(9, '0')}`

export const referrerByCode = (code: unknown, state: State) =>
  state.of(users).find((user) => referralCodeOf(user) === code)

/**
 * The empty record is stored and not just returned, so that what a caller adds to it stays.
 */
export const invitedBy = (user: User, state: State) =>
  (state.of(referrers)[user.id] ??= { sharedCount: 0, invitations: [] })

/** Who brought this user here. */
export const referrerOf = ({ mobileNumber }: User, state: State) =>
  state
    .of(users)
    .find((user) => invitedBy(user, state).invitations.some((each) => each.mobileNumber === mobileNumber))

/** Lets whoever brought this user here know of a first purchase. */
export function notePurchase(user: User, state: State) {
  const referrer = referrerOf(user, state)
  const invitation =
    referrer &&
    invitedBy(referrer, state).invitations.find(({ mobileNumber }) => mobileNumber === user.mobileNumber)
  // Later purchases leave the date of the first one.
  if (invitation) invitation.purchasedAt ??= new Date(state.now()).toISOString()
}
