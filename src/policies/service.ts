/*
 * Loads policies from the backend and brings their fields into shape. The two loaders write to the
 * policies state, from which selectors read; the call for a single policy hands its answer to the
 * caller and leaves the state alone.
 */
import { answerOf, http, loader, pathTo, UserEndPointEnum, type Answer } from '@/backend'

import type { PolicyRecord } from './records'
import { readPolicies, updatePolicies, writePolicies } from './state'

/**
 * Fields that have to be lists, shared by all three calls: a text in riderOptedList becomes []. A
 * misspelt field fails the type check.
 */
const lists = {
  insuredMembers: [{}],
  insuredTravelMembers: [{}],
  policyDocumentList: [{}],
  riderOptedList: [],
  motorbikes: [{}],
  insuredProperties: [{}],
  propertyInformation: [{}],
  policyBeneficiaryList: [{}],
  coveredLocations: [{}],
  questionList: [{}],
} satisfies Partial<Record<keyof PolicyRecord, unknown[]>>

export const PolicyService = {
  getAllPolicy: loader({
    path: UserEndPointEnum.GetAllPolicy,
    like: { all: [{}] },
    lists: {
      all: [lists],
      active: { activePolicy: [lists], dueDayComingPolicy: [lists], overduePolicy: [lists] },
      expired: { expiredPolicy: [lists], expiredRenewablePolicy: [lists] },
      pending: [lists],
      cancelled: { cancelledPolicy: [lists] },
    },
    // Gives the loader what is stored at that moment, not a copy from startup.
    read: () => readPolicies().policyData,
    write: updatePolicies,
  }),
  getPolicyCards: loader({
    path: UserEndPointEnum.CardPolicies,
    like: [{}],
    lists: [lists],
    read: () => readPolicies().policyCards,
    write: (policyCards) => writePolicies({ policyCards }),
  }),
  /** Rejects offline, after its own toast. */
  getPolicyByPolicyNumber: async (policyNumber: string) =>
    answerOf(await http.user.get<Answer<PolicyRecord>>(pathTo(UserEndPointEnum.GetAllPolicy, policyNumber)), {
      like: { carrierProductId: '' },
      lists,
    }),
}
