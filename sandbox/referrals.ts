import { referrers } from './data/referrals.ts'
import { type User, users } from './data/users.ts'
import type { State } from './state.ts'

export const referralCodeOf = ({ id }: User) => `TAV${id.padStart(9, '0')}`

export const referrerByCode = (code: unknown, state: State) =>
  state.of(users).find((user) => referralCodeOf(user) === code)

export const invitedBy = (user: User, state: State) =>
  (state.of(referrers)[user.id] ??= { sharedCount: 0, invitations: [] })

/** Who brought this user here. */
export const referrerOf = ({ mobileNumber }: User, state: State) =>
  state
    .of(users)
    .find((user) => invitedBy(user, state).invitations.some((each) => each.mobileNumber === mobileNumber))
