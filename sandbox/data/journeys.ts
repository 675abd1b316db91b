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

export const journeys: Journey[] = [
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
