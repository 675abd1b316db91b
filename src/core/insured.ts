import { inLanguage } from './language'
import type { MasterRecord } from './label'
import { findBy } from './lists'
import { MIN_AGE_USING_APP } from './constants'
import { addMonths, ageOn, monthsBetween, today, type DayLike } from './day'

type List<Item> = readonly Item[] | null | undefined

/** What an insured person is to the policy holder. */
export const PersonCoverOptionEnum = {
  FieldMe: '1',
  FieldMySpouse: '2',
  SonOrDaughter: '4',
  Mother: '5',
  Father: '6',
  MotherInLaw: '7',
  FatherInLaw: '8',
  GroupMember: '22',
  Others: 'others',
} as const

export const AgeRangesEnum = {
  AgeIsGreaterThanNEqual18: '>=18',
  AgeIsBetween14N18: '>14 & <18',
  AgeIsLessThan14: '<14',
  Unknown: 'unknown',
} as const

/** Who buys has to be an adult. An age that the backend doesn't name is an adult's. */
export const isAdultAge = (years = MIN_AGE_USING_APP) => years >= MIN_AGE_USING_APP
export const isAdult = (birth: DayLike) => isAdultAge(ageOn(birth))
/** Of those who are adults today. */
export const latestAdultBirthday = () => addMonths(today(), -12 * MIN_AGE_USING_APP)

export function getAgeRangeOfTermLife(birth: DayLike) {
  const age = ageOn(birth)
  if (age >= 18) return AgeRangesEnum.AgeIsGreaterThanNEqual18
  if (age >= 14) return AgeRangesEnum.AgeIsBetween14N18
  return age < 14 ? AgeRangesEnum.AgeIsLessThan14 : AgeRangesEnum.Unknown
}

export function isValidAgeForMaternityRider(birth: DayLike) {
  const age = ageOn(birth)
  return age >= 19 && age <= 50
}

// Travellers count as a year older from nine months after their birthday.
const MONTHS_OF_ADULT = MIN_AGE_USING_APP * 12 - 3

export function getItemofTypeFamily<Member extends { dob?: DayLike }>(members: List<Member>, day: DayLike) {
  const isAdult = ({ dob }: Member) => monthsBetween(dob, day) >= MONTHS_OF_ADULT
  const counted = day ? (members ?? []) : []
  return {
    listAdults: counted.filter(isAdult),
    listChildren: counted.filter((member) => !isAdult(member)),
  }
}

export const getStringMatchingRelations = (id: string | undefined, relations: List<MasterRecord>) =>
  findBy(relations, 'Id', id)

/** What the members are to the policy holder; null when there are none. */
export function getRelationShipName(
  members: List<{ relation?: string }>,
  relations: List<MasterRecord>,
  isVietnamese: boolean,
) {
  if (!members?.length) return null
  return members
    .map(({ relation }) => getStringMatchingRelations(relation, relations))
    .map((relation) => (isVietnamese ? relation?.VN_Description : relation?.Description))
    .filter(Boolean)
    .join(', ')
}

/** One of the published occupations. */
export interface Occupation {
  id: string | number
  job_en: string
  job_vi: string
  /** The only products that offer it. */
  included?: readonly string[]
  /** The products that don't. */
  excluded?: readonly string[]
}

/** The occupations that a product offers. */
export const getListOccupations = (occupations: readonly Occupation[], productId: string) =>
  occupations.filter(({ included, excluded }) => {
    if (!included && !excluded) return true
    return included?.includes(productId) || (excluded && !excluded.includes(productId))
  })

const isSame = (one: unknown, other: unknown) => String(one) === String(other)

export function getNameOccupationByID(id: string | number | undefined, occupations: List<Occupation>) {
  const occupation = occupations?.find((one) => isSame(one.id, id))
  return (occupation && inLanguage(occupation.job_vi, occupation.job_en)) || ''
}

const MARITAL_STATUS_OPTIONS = [
  { id: '1', marital_en: 'Married', marital_vi: 'Đã lập gia đình' },
  { id: '2', marital_en: 'Single', marital_vi: 'Độc thân' },
  { id: '3', marital_en: 'Divorced', marital_vi: 'Ly hôn' },
  { id: '4', marital_en: 'Widowed', marital_vi: 'Góa' },
]

export const maritalStatuses = () =>
  MARITAL_STATUS_OPTIONS.map(({ id, marital_en, marital_vi }) => ({
    id,
    name: inLanguage(marital_vi, marital_en),
  }))
