import { I18n } from '@/i18n'

import type { MembersKind } from './kinds'

export interface PeopleGroup<Person> {
  title?: string
  note?: string
  members: readonly Person[]
}

/** Adults and children apart, as a family is told; a group without anybody is left out. */
export const adultsAndChildren = <Person>(
  people: readonly Person[],
  isChild: (person: Person) => boolean,
): PeopleGroup<Person>[] =>
  [
    {
      title: I18n.adultsGroup,
      note: I18n.donTNeedToBeFamilyMembersAdultCanBeYourFriendCoWorker,
      members: people.filter((person) => !isChild(person)),
    },
    {
      title: I18n.childrenGroup,
      note: I18n.mustHaveBloodRelationsWithAtLeast1Of2Adults,
      members: people.filter(isChild),
    },
  ].filter(({ members }) => members.length > 0)

/** On a trip of a family the policy holder and the second adult have the first places, children those after them. */
export const isChildPlace = (place: number) => place > 1

/** The places of an application, as it tells of those who have them. */
export const groupsOf = ({ isFamily }: MembersKind, places: readonly number[]): PeopleGroup<number>[] =>
  isFamily ? adultsAndChildren(places, isChildPlace) : [{ members: places }]
