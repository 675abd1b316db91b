import type { UserProfile } from '@/backend'
import { toDay } from '@/core/day'
import { isEqual } from '@/core/equal'
import { entriesOf, type Entry, type Form } from '@/forms'

import { faultOfBirthday } from './fields'

const NO_OTHER_OCCUPATION = 'N/A'

const genderOf = ({ gender }: Partial<UserProfile>) => gender && (gender === 'Male' ? 'M' : 'F')

/** What the profile holds, as entries of its form. */
export function entriesFrom(profile: Partial<UserProfile>): Entry[] {
  const { nationalId, dateOfIssue, address, occupation, otherOccupation, jobTitle } =
    profile.customerModel ?? {}
  const dateOfBirth = toDay(profile.dateOfBirth)
  const entries = entriesOf({
    nationalId,
    dateOfIssue: toDay(dateOfIssue),
    fullName: profile.name,
    gender: genderOf(profile),
    address: '',
    currentProvince: address?.city,
    currentDistrict: address?.district,
    currentWard: address?.ward,
    currentAddress: address?.addressLine1,
    occupation,
    otherOccupation: otherOccupation === NO_OTHER_OCCUPATION ? '' : otherOccupation,
    jobTitle,
  })
  const errorMessage = faultOfBirthday(dateOfBirth)
  return [
    ...entries,
    { id: 'dateOfBirth', value: dateOfBirth, required: true, errorMessage },
    // What was read from a card that was scanned here.
    { id: 'card' },
  ]
}

export interface Links {
  front: string
  back: string
}

/** Where the pictures of the card on file lie; one side alone is none. */
export function linksIn(profile: Partial<UserProfile> | null): Links | undefined {
  const { nationalIdFrontLink: front, nationalIdBackLink: back } = profile?.customerModel ?? {}
  return front && back ? { front, back } : undefined
}

const momentOf = (day: string) => new Date(day).toISOString()

/** The profile as the form has it, for the backend. Days go as the moments at which they begin. */
export function profileIn(form: Form, links: Links | undefined) {
  const { get } = form
  const dateOfBirth = momentOf(get('dateOfBirth'))
  return {
    gender: get('gender') === 'M' ? ('Male' as const) : ('Female' as const),
    dateOfBirth,
    name: get('fullName').trim(),
    customerModel: {
      nationalId: get('nationalId'),
      address: {
        addressLine1: get('currentAddress'),
        ward: get('currentWard'),
        district: get('currentDistrict'),
        city: get('currentProvince'),
      },
      dateOfIssue: momentOf(get('dateOfIssue')),
      dateOfBirth,
      occupation: get('occupation'),
      otherOccupation: get('otherOccupation') || NO_OTHER_OCCUPATION,
      jobTitle: get('jobTitle'),
      ...(links && { nationalIdBackLink: links.back, nationalIdFrontLink: links.front }),
    },
  }
}

/** Whether two profiles say the same, however each writes its days. */
export const isSameProfile = (one: Partial<UserProfile>, other: Partial<UserProfile>) =>
  isEqual([entriesFrom(one), linksIn(one)], [entriesFrom(other), linksIn(other)])
