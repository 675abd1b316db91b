import { monthsOf, priceOf } from '../enrolment/price.ts'
import { findOffer } from './catalogue/plans.ts'
import { layouts, type Told } from './layouts.ts'
import { type User, users, wards } from './users.ts'

/** What an application was told, by the id of the field. */
export type Answers = Record<string, unknown>

export interface Person {
  /** To the policy holder: an `Id` of the gateway's table SubRelationship. */
  relation: string
  name: string
  /** As every time of a policy: the local one, such as "1990-05-12T07:00:00". */
  dateOfBirth: string
  gender: string
  nationalId: string
  nationalIdIssued?: string
  passport?: string
  phone?: string
  email?: string
  address?: string
  /** Of whoever owns one. */
  business?: { companyName: string; taxCode: string; businessAddress: string; typeOfBusiness: string }
}

export interface Policy {
  /** The backend's own; customers know the one that begins with the insurer's code. */
  number: string
  userId: string
  /** Of the application that it came from. */
  proposalNumber: string
  planId: string
  from: string
  to: string
  sumInsured: number
  premium: number
  /** What was left of the premium after discounts. */
  paid?: number
  holder: Person
  insured: Person[]
  /** All that the application was told. */
  answers: Answers
  isCancelled?: boolean
  /** Why nothing can be claimed on it, where that doesn't follow from the rest. */
  refusesClaims?: [status: number, reason: string]
  /** Of the policy that this one continues. */
  renewedFrom?: string
  /** Wins over what is told of every policy. */
  told?: Told
  /** What is said of a renewal, where the dates alone don't decide. */
  renewability?: string
}

const DAY = 86_400_000
const VIETNAM = 7 * 3_600_000

export const toLocalTime = (time: number) => new Date(time + VIETNAM).toISOString().slice(0, 19)
export const fromLocalTime = (text: string) => Date.parse(`${text}+07:00`)

/** The morning of a day that is so far from the sandbox's start, as forms tell days. */
export const inDays = (days: number) => `${toLocalTime(Date.now() + days * DAY).slice(0, 10)}T07:00:00`

/** The period of a trip: its last day counts as a whole. */
export const wholeDays = (departure: string, arrival: string) => ({
  from: `${departure.slice(0, 10)}T00:00:00`,
  to: `${arrival.slice(0, 10)}T23:59:59`,
})

export function addMonths(localTime: string, months: number) {
  const date = new Date(`${localTime}Z`)
  const day = date.getUTCDate()
  date.setUTCMonth(date.getUTCMonth() + months)
  // Where that month is shorter, its last day counts.
  if (date.getUTCDate() !== day) date.setUTCDate(0)
  return date.toISOString().slice(0, 19)
}

export const personOf = ({
  name,
  dateOfBirth,
  gender,
  mobileNumber,
  email,
  customerModel,
}: User): Person => ({
  relation: '1',
  name,
  dateOfBirth: `${dateOfBirth}T07:00:00`,
  gender: gender.slice(0, 1),
  nationalId: customerModel.nationalId,
  nationalIdIssued: customerModel.dateOfIssue && `${customerModel.dateOfIssue}T07:00:00`,
  phone: mobileNumber,
  email,
  address: [customerModel.address.addressLine1, wards[customerModel.address.ward]].filter(Boolean).join(', '),
})

let lastNumber = 1_100_000

/** Those who are insured with the policy holder. Somebody alone isn't, whoever it is. */
export const companionsIn = (insured: Person[]) =>
  insured.length > 1 ? insured.filter(({ relation }) => relation !== '1') : []

/** What a price depends on, as far as the people of a policy tell it. */
function answersOf(insured: Person[]): Answers {
  const companions = companionsIn(insured).length
  return {
    insuredDateOfBirth: insured[0]?.dateOfBirth,
    insuredGender: insured[0]?.gender,
    ...(companions > 0 && { numberOfInsuredMember: String(companions + 1) }),
  }
}

/** A policy that somebody bought so many days before the sandbox was started. */
function bought(userId: string, planId: string, daysAgo: number, more: Partial<Policy> = {}): Policy {
  const user = users.find(({ id }) => id === userId)
  const offer = findOffer(planId)
  if (!user || !offer) throw new Error(`No user ${userId} or no plan ${planId}`)
  const holder = personOf(user)
  const { insured = [holder] } = more
  const answers = { ...answersOf(insured), ...more.answers }
  const boughtAt = Date.now() - daysAgo * DAY
  const price = priceOf(offer, answers, boughtAt)
  if (!price) throw new Error(`User ${userId} can't have ${planId}`)
  const from = toLocalTime(boughtAt)
  lastNumber += 1
  return {
    number: String(lastNumber),
    userId,
    proposalNumber: String(lastNumber - 1_040_000),
    planId,
    from,
    to: addMonths(from, monthsOf(offer, price)),
    sumInsured: price.sumInsured,
    premium: price.premium,
    holder,
    insured,
    ...more,
    answers,
  }
}

const accountOf = (userId: string) => users.filter(({ id }) => id === userId).map(personOf)

const anhsFamily: Person[] = [
  ...accountOf('1001'),
  {
    relation: '2',
    name: 'Phan Hoàng Nam',
    dateOfBirth: '1990-09-02T07:00:00',
    gender: 'M',
    nationalId: '079090007788',
  },
  {
    relation: '3',
    name: 'Phan An Nhiên',
    dateOfBirth: '2019-02-14T07:00:00',
    gender: 'F',
    nationalId: '',
  },
]

const baosFamily: Person[] = [
  ...accountOf('1002').map((bao) => ({ ...bao, passport: 'B8511020' })),
  {
    relation: '2',
    name: 'Lý Thu Trang',
    dateOfBirth: '1986-09-09T07:00:00',
    gender: 'F',
    nationalId: '001186009090',
    passport: 'C8609090',
  },
  {
    relation: '3',
    name: 'Trần Minh',
    dateOfBirth: '2016-03-12T07:00:00',
    gender: 'M',
    nationalId: '',
    passport: 'C1603120',
  },
]

/** He was a child when he was insured last. */
const huysSon: Person = {
  relation: '3',
  name: 'Vương Gia Khánh',
  dateOfBirth: addMonths(inDays(-30), -18 * 12),
  gender: 'M',
  nationalId: '',
}

const scooter: Answers = {
  mrcOwnerFullName: 'Trần Quốc Bảo',
  mrcBrand: 'HONDA',
  mrcModel: 'VISION',
  mrcCc: '110',
  mrcPlateNumber: '29B1-45678',
  mrcChassisNumber: 'RLHJF5801HY123456',
  mrcEngineNumber: 'JF58E1234567',
  mrcPurchasedDate: '2021-03-20T07:00:00',
}

export const policies: Policy[] = [
  bought('1001', '30005_3', 130),
  bought('1001', 'VBI-FH_1', 40, { insured: anhsFamily }),
  bought('1002', 'PVI-HC_1', 355),
  bought('1002', '10014_1', 200, { answers: scooter }),
  // It has become dearer since.
  bought('1002', 'BMI-PA_2', 375, { premium: 120_000 }),
  bought('1002', 'MIC-HC_1', 600),
  bought('1002', 'VBI-CA_1', 90, { isCancelled: true }),
  // It came with a free one of another kind.
  bought('1007', 'PVI-PA_1', 12),
  bought('1001', 'CSP_1', 60, {
    isCancelled: true,
    answers: {
      propertyBrand: 'OPPO',
      propertyModel: 'Reno 8',
      propertyImei: '356789104567891',
      propertyValue: '8490000',
      propertyPurchaseDate: inDays(-65),
      scanPaymentInvoice: '/dms/download/file/invoice.png',
    },
  }),
  bought('1001', 'PTI-FA_1', 30, { isCancelled: true, insured: anhsFamily }),
  // One for each way in which a claim is refused, besides those for accidents and illnesses.
  bought('1011', '30005_3', 70),
  bought('1011', '10005_2', 50),
  bought('1011', 'VBI-FH_1', -20),
  bought('1011', 'BMI-PA_2', 400),
  bought('1011', '10014_1', 35, {
    answers: {
      ...scooter,
      mrcOwnerFullName: 'Hoàng Bích Ngọc',
      mrcPlateNumber: '59C2-80614',
      mrcChassisNumber: 'RLHJF5803KY098765',
      mrcEngineNumber: 'JF58E7654321',
    },
  }),
  bought('1011', 'PVI-HC_1', 34, { refusesClaims: [404, 'POLICY_NOT_EXISTED(404018)'] }),
  bought('1011', 'MIC-HC_1', 33, { refusesClaims: [404, 'POLICY_MEMBER_NOT_EXISTED(404024)'] }),
  bought('1011', 'VBI-CA_1', 32, {
    refusesClaims: [405, 'INVALID_CLAIMING_REQUEST_FOR_MEMBER(405007)'],
  }),
  bought('1011', 'PVI-PA_1', 31, { refusesClaims: [405, 'INVALID_JOURNEY_START_CONDITION(405003)'] }),
  bought('1011', 'PTI-FA_1', 30, { refusesClaims: [429, 'TOO_MANY_CLAIMED(429004)'] }),
  ...layouts.map(([planId, daysAgo, told, more]) => bought('1026', planId, daysAgo, { told, ...more })),
  // The three ways in which somebody else has a part in a renewal.
  bought('1012', 'PVI-HC_1', 350, { insured: [huysSon] }),
  bought('1012', 'MIC-HC_1', 352, { renewability: 'INSURED_ENABLE_TURN_INTO_POLICY_HOLDER' }),
  bought('1012', 'VBI-CA_1', 354, { renewability: 'IN_PROGRESS_BY_DIFFERENT_PERSON' }),
  bought('1012', 'BMI-CA_1', 120, { isCancelled: true }),
  bought('1012', 'PVI-PA_1', 80, { isCancelled: true }),
  // A week in Thailand, in which no other trip can be insured
  bought('1002', 'travel-easy_1', -40, {
    ...wholeDays(inDays(40), inDays(46)),
    insured: baosFamily,
    answers: {
      travelType: '3',
      travelReturnOrOneway: '1',
      destinationCountry: '206',
      travelDepartureDate: inDays(40),
      travelArrivalDate: inDays(46),
    },
  }),
]
