import type { Answers } from './policies.ts'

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
  /** Numbers of the people who are insured besides the policy holder. */
  members: number[]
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

const started = { userId: '1007', isWaiting: false, members: [] }

/** Applications of one customer, one for each kind of stage. */
const everywhere: (Omit<Journey, 'userId' | 'isWaiting' | 'members'> & { members?: number[] })[] = [
  // Who is insured
  { processId: '80001', planId: 'CN.6_1', step: 0, answers: {} },
  // Identity
  { processId: '80002', planId: 'PVI-CI_1', step: 1, answers: { policyHolderRelation: '1' } },
  // Health, with a sum for the family that has changed
  {
    processId: '80003',
    planId: 'PVI-FH_1',
    step: 1,
    members: [1, 2],
    answers: {
      numberOfInsuredMember: '3',
      insuredFullName_1: 'Đinh Bảo Nam',
      insuredFullName_2: 'Đinh Bảo Ngọc',
    },
  },
  // Beneficiaries, review and signature of a life insurance
  {
    processId: '80004',
    planId: '20001_1',
    step: 4,
    answers: { policyHolderRelation: '1', beneficiaries: '0' },
  },
  {
    processId: '80005',
    planId: 'FWD-LI_1',
    step: 3,
    answers: { policyHolderRelation: '1', agentCode: 'DR10001' },
  },
  // Payment
  { processId: '80006', planId: '10004_1', step: 4, answers: { policyHolderRelation: '1' } },
]

export const journeys: Journey[] = [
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
      insuredFullName: 'Đinh Khánh Linh',
      insuredDateOfBirth: '1990-03-08T07:00:00',
      insuredGender: gender,
      sumInsured: 200_000_000,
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
]
