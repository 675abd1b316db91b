/*
 * Builds unfinished applications for one customer, with answers that can cover many people. The
 * answers are flat, so a person is told apart by a number at the end of each key: one helper
 * numbers the people, another lays an application's answers over those of the policy holder. Only
 * a type comes from journeys.ts, which itself imports the finished list, so that import adds no
 * cycle at run time.
 */
import { employeePackages } from './catalogue/packages.ts'
import type { Journey } from './journeys.ts'
import { type Answers, inDays } from './policies.ts'

const holder: Answers = {
  policyHolderFullName: 'Hồ Hữu Phước',
  policyHolderDateOfBirth: '1984-02-20T07:00:00',
  policyHolderGender: 'M',
  policyHolderNationalId: '079084002200',
  policyHolderNidDateOfIssue: '2021-11-05T07:00:00',
  policyHolderPassportNumber: 'C8402200',
  policyHolderMobileNumber: '+84966778899',
  policyHolderProvince: '79',
  policyHolderDistrict: '760',
  policyHolderWard: '26740',
  policyHolderAddress: '20 Lê Lợi',
  insuredDateOfBirth: '1984-02-20T07:00:00',
  insuredGender: 'M',
}

/**
 * What is passed in wins over the defaults. The answers are merged after the spread, because the
 * spread alone would put them in place of the holder's.
 */
const journey = (own: Pick<Journey, 'processId' | 'planId' | 'answers'> & Partial<Journey>): Journey => ({
  userId: '1009',
  step: 0,
  isWaiting: false,
  members: [],
  ...own,
  answers: { ...holder, ...own.answers },
})

const names = ['An', 'Bình', 'Chi', 'Dũng', 'Giang', 'Hạnh', 'Khoa', 'Lan', 'Minh', 'Ngân']
/**
 * Numbers start at 1, and members lists the same numbers that end the keys: the third person's
 * insuredFullName becomes insuredFullName_3. A count of 0 gives an empty list and no answers.
 */
const people = (count: number, tell: (place: number) => Answers) =>
  Array.from({ length: count }, (_, index) => index + 1).reduce<{ members: number[]; answers: Answers }>(
    ({ members, answers }, place) => ({
      members: [...members, place],
      answers: {
        ...answers,
        ...Object.fromEntries(
          Object.entries(tell(place)).map(([kind, value]) => [`${kind}_${place}`, value]),
        ),
      },
    }),
    { members: [], answers: {} },
  )

/**
 * Place 11 is past the ten names, so the family name changes and the list begins again: (11 - 1) %
 * 10 = 0 gives Phan An, born in 1981. Place 21 would repeat that name.
 */
const person = (place: number): Answers => ({
  insuredFullName: `${place > names.length ? 'Phan' : 'Trương'} ${names[(place - 1) % names.length]}`,
  insuredMemberDob: `${1970 + place}-05-12T07:00:00`,
})

/**
 * These nine and the policy holder make the ten of numberOfInsuredMember.
 */
const travellers = people(9, (place) => ({
  ...person(place),
  policyHolderRelation: '22',
  insuredPassportNumber: `B70012${String(place).padStart(2, '0')}`,
}))
/**
 * Twenty, and the holder makes 21. Padding keeps the numbers equally long: the seventh has the
 * phone 0901234507.
 */
const employees = people(20, (place) => ({
  ...person(place),
  insuredGender: place % 2 ? 'M' : 'F',
  insuredNationalId: `0790700123${String(place).padStart(2, '0')}`,
  insuredMobileNumber: `09012345${String(place).padStart(2, '0')}`,
}))

const days = {
  travelReturnOrOneway: '1',
  destinationCountry: '105',
  travelDepartureDate: inDays(70),
  travelArrivalDate: inDays(77),
}

/** Applications of one customer who insures many people, or names those who receive the money. */
export const forOthers: Journey[] = [
  // Before the beneficiaries
  journey({
    processId: '90004',
    planId: '20001_1',
    step: 2,
    answers: { policyHolderRelation: '1', sumInsured: 100_000_000, permanentProvince: '79' },
  }),
  // Two beneficiaries, whose shares are open
  journey({
    processId: '90005',
    planId: 'BV-NAUVL05_1',
    step: 3,
    answers: {
      policyHolderRelation: '1',
      annualPremium: '6',
      beneficiaries: '2',
      beneficiaryRelation_0: '2',
      beneficiaryFullName_0: 'Lý Thu Trang',
      beneficiaryRelation_1: '3|5',
      beneficiaryFullName_1: 'Trương Thị Ngọc Hạnh',
    },
  }),
  // Half a family: the child is missing
  journey({
    processId: '90001',
    planId: 'travel-easy_1',
    members: [1, 2],
    answers: {
      ...days,
      travelType: '3',
      numberOfInsuredMember: '3',
      numberOfAdultMember: '2',
      numberOfChildrenMember: '1',
      policyHolderRelation_1: '2',
      insuredFullName_1: 'Lý Thu Trang',
      insuredMemberDob_1: '1986-09-09T07:00:00',
      insuredPassportNumber_1: 'C8609090',
    },
  }),
  journey({
    processId: '90002',
    planId: 'PVI-TR_1',
    members: travellers.members,
    answers: { ...days, ...travellers.answers, travelType: '2', numberOfInsuredMember: '10' },
  }),
  journey({
    processId: '90003',
    planId: 'SEP_1',
    members: employees.members,
    answers: {
      ...employees.answers,
      numberOfEmployees: 20,
      numberOfInsuredMember: '21',
      policyRaiderId: employeePackages.riderId,
      productElementCode: employeePackages.options[0]?.id,
    },
  }),
]
