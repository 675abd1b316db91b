import { answerOf, ask, ClaimEndPointEnum, http, pathTo, type Answer } from '@/backend'

import type { ClaimablePolicy, ClaimDetail, ClaimFile, ClaimSummary } from './records'
import { told } from './refusals'

/** The submitted claims of a kind: "all", "reviewing", "done" or "rejected". */
export const getClaims = async (claimStatusCategory: string) =>
  answerOf(
    await http.user.get<Answer<{ claimList: ClaimSummary[] }>>(ClaimEndPointEnum.Claim, {
      params: { claimStatusCategory },
    }),
    { like: { claimList: [] }, lists: { claimList: [{}] } },
  )

export async function getClaimablePolicies() {
  const result = await http.user.get<Answer<{ policies?: ClaimablePolicy[] }>>(
    ClaimEndPointEnum.ClaimPolicies,
  )
  // Whoever has none may get no list.
  return answerOf(result, {
    like: { policies: result.data?.data?.policies && [] },
    lists: { policies: [{ listPolicyMember: [{}] }] },
  })
}

/** Whether a policy can be claimed on, and the claim on it that was begun and not submitted. */
interface Check {
  claimable?: boolean
  policyId?: number | string
  memberId?: number | string
  claimType?: string
  processId?: string
}

export const checkPolicy = async (policyId: number | string) =>
  answerOf(
    await http.user.post<Answer<Check>>(ClaimEndPointEnum.ClaimValidate, { policyId: String(policyId) }),
  )

export const getClaim = async (processId = '') =>
  answerOf(
    await http.user.get<Answer<ClaimDetail>>(pathTo(ClaimEndPointEnum.ClaimDetailsProcessId, processId)),
    { like: { processId: '' } },
  )

/** For whoever waits for it. */
export const askForClaim = (processId?: string) => ask(async () => told(await getClaim(processId)))

/** Sends what the insurer wanted besides; answers whether it has arrived. */
export const sendDocuments = (processId: string, claimDocuments: Record<string, readonly ClaimFile[]>) =>
  ask(async (): Promise<Answer<{ isSuccess: boolean }>> => {
    const address = pathTo(ClaimEndPointEnum.UploadAdditionalDocument, processId)
    const { error } = told(
      answerOf(await http.user.post<Answer>(address, { claimDocuments }), { isBare: true }),
    )
    return error ? { error } : { data: { isSuccess: true } }
  })
