/*
 * Makes up the identity card that a user holds before the camera. `cardOf` starts from the user's
 * own data, with gaps filled in, and lays the changes of the currently chosen card over it.
 */
import { users, type User } from './data/users.ts'
import type { State } from './state.ts'

export interface IdentityCard {
  nationalId: string
  name: string
  /** "yyyy-MM-dd", like the day of issue. */
  dateOfBirth: string
  gender: User['gender']
  dateOfIssue: string
}

/**
 * A missing number is made from the user's id, so it stays the same each time: id "7" gives
 * "079095000007", twelve digits.
 */
const ownCard = ({ id, name, dateOfBirth, gender, customerModel }: User): IdentityCard => ({
  nationalId: customerModel.nationalId || `079095${id.padStart(6, '0')}`,
  name,
  dateOfBirth: dateOfBirth || '1995-05-05',
  gender,
  dateOfIssue: customerModel.dateOfIssue || '2021-06-10',
})

/** What lies before the camera, in place of the user's own card. */
export const cards = {
  'Their own': () => ({}),
  'A new one with another number': () => ({ nationalId: '079300112233', dateOfIssue: '2026-01-15' }),
  'Without a day of issue': () => ({ dateOfIssue: '' }),
  'Without a gender': () => ({ gender: '' }),
  "Somebody else's": () => ({ nationalId: '001199334455', name: 'Lý Gia Phúc', dateOfBirth: '1999-02-03' }),
  'One that is linked with another account': (user, state) => ({
    nationalId: state.of(users).find((each) => each.id !== user.id && each.customerModel.nationalId)
      ?.customerModel.nationalId,
  }),
} satisfies Record<string, (user: User, state: State) => Partial<IdentityCard>>

export type CardName = keyof typeof cards

export const shown: { card: CardName } = { card: 'Their own' }

/**
 * The changes must come second: an emptied day of issue would otherwise be filled in again.
 */
export const cardOf = (user: User, state: State): IdentityCard => ({
  ...ownCard(user),
  ...cards[state.of(shown).card](user, state),
})
