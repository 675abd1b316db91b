import { answerOf, http, loader, pathTo, UserEndPointEnum, type Answer } from '@/backend'

import type { PolicyRecord } from './records'
import { readPolicies, updatePolicies, writePolicies } from './state'

export const PolicyService = {
  getAllPolicy: loader({
    path: UserEndPointEnum.GetAllPolicy,
    like: { all: [{}] },
    read: () => readPolicies().policyData,
    write: updatePolicies,
  }),
  getPolicyCards: loader({
    path: UserEndPointEnum.CardPolicies,
    like: [{}],
    read: () => readPolicies().policyCards,
    write: (policyCards) => writePolicies({ policyCards }),
  }),
  /** Rejects offline, after its own toast. */
  getPolicyByPolicyNumber: async (policyNumber: string) =>
    answerOf(await http.user.get<Answer<PolicyRecord>>(pathTo(UserEndPointEnum.GetAllPolicy, policyNumber)), {
      like: { carrierProductId: '' },
    }),
}
