import { forOthers } from './journeysForOthers.ts'
import { type Answers, inDays } from './policies.ts'
import type { Appraisal } from '../enrolment/appraisals.ts'
import type { Price } from '../enrolment/price.ts'

/** An application for a policy that isn't finished. */
export interface Journey {
  processId: string
  userId: string
  planId: string
  /** Number of the policy that it renews. */
  refPolicyNumber?: string
  /** Its place among the stages of the product. */
  step: number
  /** A way to pay is chosen: now the money is awaited. */
  isWaiting: boolean
  answers: Answers
  /** What it comes to by these answers, once somebody has looked. */
  price?: Price
  /** What was told otherwise when its customer saw the price last. */
  before?: Answers
  /** What the insurer has found of a car. */
  appraisal?: Appraisal
  /** Numbers of the people who are insured besides the policy holder. */
  members: number[]
  /** Prepared by an agent, who hands it over today. */
  isFromAgent?: boolean
  /** Wins over what the list of policies tells of every application. */
  told?: Record<string, unknown>
}

const gender = 'F'
const holder: Answers = {
  policyHolderFullName: 'Bùi Gia Hân',
  policyHolderDateOfBirth: '1990-03-08T07:00:00',
  policyHolderGender: gender,
  policyHolderNationalId: '079190003344',
  policyHolderNidDateOfIssue: '2021-08-15T07:00:00',
  policyHolderMobileNumber: '+84399001122',
}

const address = '8 Đồng Khởi, Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh'

const started = { userId: '1007', isWaiting: false, members: [] }

/** With its photos. Nobody insures a car twice, so each is another. */
const carWith = (digits: number): Answers => ({
  ...Object.fromEntries([1, 2, 3, 4, 5].map((place) => [`photo${place}`, `car-${place}.png`])),
  mrcPlateNumber: `51K-${digits}`,
  mrcChassisNumber: `RL4BT9F36K40${digits}`,
  mrcEngineNumber: `2NRX4${digits}`,
  pickupOrMinivan: 'OTHERS',
  engineType: 'GASOLINE',
  mrcBrandCar: 'TOYOTA',
  mrcModelCodeCar: 'VIOS',
  yearOfManufacturer: '2022',
  mrcNumberOfSeats: '5',
  purposeOfUsingVehicle: '1',
  estimateValueOfVehicle: '600000000',
})
const healthy: Answers = { questionnaire1: 'N', questionnaire2: 'N', questionnaire3: 'N' }

/** Applications of one customer, one for each kind of stage. */
const everywhere: (Omit<Journey, 'userId' | 'isWaiting' | 'members'> & { members?: number[] })[] = [
  // Who is insured
  { processId: '80001', planId: '30005_1', step: 0, answers: {} },
  // Identity
  { processId: '80002', planId: 'PVI-CI_1', step: 1, answers: { policyHolderRelation: '1' } },
  // Health, with a sum for the family that has changed
  {
    processId: '80003',
    planId: 'MIC-FH_1',
    step: 1,
    members: [1, 2, 3],
    answers: {
      numberOfInsuredMember: '4',
      reviewInsuredPremiumTotal: 1_573_300,
      insuredFullName_0: 'Đinh Khánh Linh',
      insuredMemberDob_0: '1990-03-08T07:00:00',
      insuredFullName_1: 'Đinh Bảo Nam',
      insuredMemberDob_1: '1988-05-20T07:00:00',
      insuredFullName_2: 'Đinh Bảo Ngọc',
      insuredMemberDob_2: '2015-09-01T07:00:00',
      insuredFullName_3: 'Đinh Bảo Châu',
      insuredMemberDob_3: '2018-02-14T07:00:00',
    },
  },
  { processId: '80007', planId: 'CN.6_2', step: 2, answers: { policyHolderRelation: '1' } },
  { processId: '80008', planId: 'FWD-CI_1', step: 2, answers: { policyHolderRelation: '1' } },
  // Beneficiaries, review and signature of a life insurance
  {
    processId: '80004',
    planId: '20001_1',
    step: 4,
    answers: { ...healthy, policyHolderRelation: '1', beneficiaries: '0' },
  },
  {
    processId: '80005',
    planId: 'FWD-LI_1',
    step: 3,
    answers: { ...healthy, policyHolderRelation: '1', agentCode: 'DR10001' },
  },
  // Another price, as each kind of product tells it
  {
    processId: '80010',
    planId: 'FWD-UL_1',
    step: 1,
    answers: { policyHolderRelation: '1', annualPremium: '1', insuredPeriod: '2' },
    before: { insuredDateOfBirth: '1998-03-08T07:00:00' },
  },
  {
    processId: '80011',
    planId: 'travel-easy_1',
    step: 1,
    answers: {
      travelType: '1',
      numberOfInsuredMember: '1',
      destinationCountry: '12',
      travelDepartureDate: inDays(30),
      travelArrivalDate: inDays(38),
    },
    before: { travelArrivalDate: inDays(34) },
  },
  {
    processId: '80012',
    planId: 'PVI-HC_1',
    step: 2,
    answers: { policyHolderRelation: '1' },
    before: { insuredDateOfBirth: '1998-03-08T07:00:00', insuredGender: 'M' },
  },
  // Things: a price that follows the answers, and an appraisal
  { processId: '80013', planId: 'XE_1', step: 0, answers: { inputManually: 'plateNumberButton' } },
  { processId: '80014', planId: 'XE_PD_1', step: 2, answers: carWith(70014) },
  // Payment
  { processId: '80006', planId: '10004_1', step: 4, answers: { policyHolderRelation: '1' } },
]

/** What an insurer says of the photos of a car. An application is opened by its plan: nobody has two for one. */
const appraisals: [callbackStatus: string, userId: string, planId: string, found?: Partial<Appraisal>][] = [
  ['PROCESSING', '1009', 'XE_PD_1'],
  ['PENDING', '1009', 'XE_PD_2', { status: 'REVISED', photos: { photo2: 'The photo is too dark.' } }],
  ['REJECTED', '1026', 'XE_PD_1', { status: 'REJECTED', reason: 'PTI' }],
  ['APPROVED', '1026', 'XE_PD_2', { status: 'APPROVED' }],
]

export const journeys: Journey[] = [
  ...appraisals.map(([callbackStatus, userId, planId, found], index) => ({
    ...started,
    userId,
    processId: `8110${index}`,
    planId,
    step: 2,
    answers: carWith(71100 + index),
    appraisal: { count: 0, photos: {}, ...found },
    told: { callbackStatus },
  })),
  // An agent has prepared it; it lapses tonight.
  {
    ...started,
    userId: '1026',
    processId: '81200',
    planId: 'CSP_1',
    step: 1,
    answers: {
      policyHolderRelation: '1',
      policyHolderCurrentAddress: address,
      propertyBrand: 'Samsung',
      propertyModel: 'Galaxy S24',
      propertyImei: '356789104567809',
      scanPaymentInvoice: '/dms/download/file/invoice.png',
      propertyValue: '18990000',
      propertyPurchaseDate: inDays(-3),
    },
    isFromAgent: true,
  },
  ...everywhere.map(({ answers, ...journey }) => ({
    ...started,
    ...journey,
    userId: '1008',
    answers: {
      ...holder,
      policyHolderFullName: 'Đinh Khánh Linh',
      policyHolderNationalId: '079190005566',
      policyHolderMobileNumber: '+84933445566',
      policyHolderMobileNumber_esign: '+84933445566',
      policyHolderProvince: '79',
      policyHolderDistrict: '760',
      policyHolderWard: '26740',
      policyHolderAddress: '8 Đồng Khởi',
      policyHolderCurrentAddress: address,
      insuredFullName: 'Đinh Khánh Linh',
      insuredDateOfBirth: '1990-03-08T07:00:00',
      insuredGender: gender,
      ...answers,
    },
  })),
  {
    ...started,
    processId: '70001',
    planId: 'PVI-HC_2',
    step: 2,
    answers: {
      ...holder,
      policyHolderRelation: '1',
      insuredDateOfBirth: '1990-03-08T07:00:00',
      insuredGender: gender,
      sumInsured: 500_000_000,
      premium: 3_861_000,
    },
  },
  { ...started, processId: '70002', planId: 'UTV_2', step: 0, answers: { policyHolderRelation: '1' } },
  {
    ...started,
    userId: '1005',
    processId: '70003',
    planId: 'NG_MC_1',
    step: 2,
    answers: {
      policyHolderFullName: 'Võ Thu Hà',
      agentCode: 'DR10001',
      mrcPlateNumber: '59C1-123.45',
      premium: 66_000,
    },
  },
  ...forOthers,
]
