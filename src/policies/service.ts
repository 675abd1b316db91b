import { answerOf, http, pathTo, UserEndPointEnum, type Answer } from '@/backend'
import { isEqual } from '@/core/equal'
import { createTurns } from '@/core/turns'

import type { PolicyRecord, PolicyStageLists } from './records'
import { readPolicies, writePolicies, type PoliciesState } from './state'

const hasAny = (known: PolicyStageLists | PolicyRecord[] | undefined) =>
  !!(Array.isArray(known) ? known : known?.all)?.length

/**
 * Loads a part of the state. What can't be had stays as it was, unless there was nothing: by now there may be. Who is
 * offline has been told.
 */
function loader<Field extends 'policyData' | 'policyCards', Data extends PoliciesState[Field]>(
  path: string,
  field: Field,
  like: unknown,
) {
  const takeTurn = createTurns()
  return async (): Promise<Answer<Data>> => {
    const isNewest = takeTurn()
    const result = await http.user.get<Answer<Data>>(path).catch(() => undefined)
    const answer = result ? answerOf(result, { like }) : {}
    const { data } = answer
    // Mostly nothing has changed since the last time, and then nothing is stored or drawn again.
    const known = readPolicies()[field]
    const next = data ?? (hasAny(known) ? known : undefined)
    if (isNewest() && !isEqual(next, known)) writePolicies({ [field]: next })
    return answer
  }
}

export const PolicyService = {
  getAllPolicy: loader<'policyData', PolicyStageLists>(UserEndPointEnum.GetAllPolicy, 'policyData', {
    all: [{}],
  }),
  getPolicyCards: loader<'policyCards', PolicyRecord[]>(UserEndPointEnum.CardPolicies, 'policyCards', [{}]),
  /** Rejects offline, after its own toast. */
  getPolicyByPolicyNumber: async (policyNumber: string) =>
    answerOf(await http.user.get<Answer<PolicyRecord>>(pathTo(UserEndPointEnum.GetAllPolicy, policyNumber)), {
      like: { carrierProductId: '' },
    }),
}
