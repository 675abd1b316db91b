import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { PHONE_NUMBER_REGEX } from '@/core/phone'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { TravelTypeEnum } from '@/core/travel'
import { addFields, answersOf, recordsIn, type FieldRow, type Form, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'
import { opensPart, opensSection } from '@/sections'

import { relationWords } from '../fields/relations'
import { travelCompanion } from './companions'
import type { JourneyField } from './types'

const MEMBER = 'informationOfInsured'
const memberId = (place: number) => fieldIdOf(MEMBER, place)

/** Members with a number of their own are marked as told once that is right. */
function markByPhone({ id, entry, get }: Surroundings) {
  const phone = fieldIdOf('insuredMobileNumber', readFieldId(id).place)
  return entry(phone) ? { value: PHONE_NUMBER_REGEX.test(get(phone)) ? '-1' : null } : {}
}

// The headline of a member says whether the place is taken, and what the member is to the policy holder.
const headline: FieldRow = {
  kind: 'tick',
  Input: () => null,
  read: (entry) => (entry as JourneyField).params?.isUsed === true,
  write: (isUsed, entry) => ({
    ...entry,
    params: { ...entry.params, isUsed } as JourneyField['params'],
  }),
  adds: (form) =>
    (form.id.startsWith(MEMBER) && travelCompanion(form)) || {
      ...relationWords(form),
      ...(form.id.startsWith(MEMBER) && markByPhone(form)),
    },
}
addFields({
  [MEMBER]: headline,
  // Where a relation was told, the place is taken, whatever its headline says.
  beneficiarySection: {
    ...headline,
    derives: (isUsed: boolean, form: Surroundings) => isUsed || !!form.near('beneficiaryRelation'),
  },
})

type Readable = Pick<Form, 'ids' | 'entry' | 'get'>

/** A place for an insured person besides the policy holder, who has place 0. */
export interface MemberPlace {
  place: number
  isUsed: boolean
  /** Its fields, without the number. */
  kinds: string[]
}

export function memberPlaces(form: Readable) {
  const places: MemberPlace[] = []
  let current: MemberPlace | undefined
  for (const id of form.ids()) {
    const { kind, place = 0 } = readFieldId(id)
    const entry = form.entry(id) as JourneyField
    if (opensSection(entry) || opensPart(entry)) {
      current = kind === MEMBER && place > 0 ? { place, isUsed: form.get(id), kinds: [] } : undefined
      if (current) places.push(current)
    } else if (current && place === current.place) current.kinds.push(kind)
  }
  return places
}

const isFamilyTrip = ({ get }: Readable) => get('travelType') === TravelTypeEnum.FAMILY

/** On a trip of a family the first place is the second adult's, the others are for children. */
function countsFor(form: Readable, used: readonly number[]) {
  const hasSecondAdult = used.includes(1)
  return {
    numberOfInsuredMember: String(used.length + 1),
    ...(isFamilyTrip(form) && {
      numberOfAdultMember: hasSecondAdult ? 2 : 1,
      numberOfChildrenMember: used.length - Number(hasSecondAdult),
    }),
  }
}

export const usedPlaces = (form: Readable) =>
  memberPlaces(form).flatMap(({ place, isUsed }) => (isUsed ? [place] : []))

/** Everybody who is insured, with the policy holder where the form has a place for them, too. */
export const insuredPlaces = ({ ids, get }: Readable) =>
  ids(MEMBER).flatMap((id) => (get(id) ? [readFieldId(id).place ?? 0] : []))

/** What they are to the policy holder is left to be told, unless the kind of trip settles it. */
export function addMember(form: Form, place: number, relation?: string) {
  form.put({
    [memberId(place)]: true,
    ...(relation && { [fieldIdOf('policyHolderRelation', place)]: relation }),
    ...countsFor(form, [...usedPlaces(form), place]),
  })
  showToast({
    type: ToastEnum.Sussess,
    position: ToastPositionEnum.Bottom,
    text1: I18n.addMemeberSuccessful,
  })
}

/** Those who follow move up into the freed places, children only into places of children. */
export function removeMembers(form: Form, removed: readonly number[]) {
  const all = memberPlaces(form)
  const kinds = all[0]?.kinds ?? []
  const rows = isFamilyTrip(form)
    ? [all.filter(({ place }) => place === 1), all.filter(({ place }) => place > 1)]
    : [all]

  const used: number[] = []
  const answers = rows.map((row) => {
    const places = row.map(({ place }) => place)
    const stay = row.flatMap(({ place, isUsed }) => (isUsed && !removed.includes(place) ? [place] : []))
    used.push(...places.slice(0, stay.length))
    const isTaken = places.map((place, index) => [memberId(place), index < stay.length] as const)
    return { ...answersOf(recordsIn(form, kinds, stay), kinds, places), ...Object.fromEntries(isTaken) }
  })
  form.put(Object.assign({}, ...answers, countsFor(form, used)))
  showToast({
    type: ToastEnum.AddedWishlist,
    position: ToastPositionEnum.Bottom,
    text1: I18n.removeInsuredMemberSuccessful,
    text2: I18n.hide,
  })
}
