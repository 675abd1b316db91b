import {
  answerOf,
  ask,
  handleBackendError,
  http,
  notSent,
  pathTo,
  RegisterFlowEnum,
  type Answer,
} from '@/backend'
import { getSession } from '@/core/session'

import { currentJourney } from './state'

// What is asked about an application beside its stages. The screens tell the user of refusals, where nothing else is
// said here.

const post = async <Data>(path: string, body: object, like?: object) =>
  answerOf(await http.user.post<Answer<Data>>(path, body), { like })

/** For what the app asks by itself: nothing covers it, and offline it is an answer that says nothing. */
const quietly = <Data>(request: Promise<Answer<Data>>): Promise<Answer<Data>> => request.catch(() => ({}))

const proposalNo = () => currentJourney().processId

export interface AgentCheck {
  /** "VALID", or why not. */
  status: string
  agentName?: string
  allowRemoveAgent?: boolean
  isRenderCompliancePopup?: boolean
}

/** `codes` are the promotions that were applied before. */
export const checkAgentCode = (agentCode: string, codes: readonly string[] = []) =>
  ask(() => {
    const agent = { agentCode, agentChannel: 'vymo', proposalNo: proposalNo() }
    const request = { ...agent, ...(codes.length > 0 && { codes }) }
    return post<AgentCheck>(RegisterFlowEnum.agentCheck, request, { status: '' })
  })

export const checkSupervisorCode = (supCode: string, userAuthId?: string) =>
  ask(() =>
    post<{ supName?: string; supCode?: string }>(RegisterFlowEnum.supervisorCheck, {
      proposalNo: proposalNo(),
      supCode,
      userAuthId,
    }),
  )

interface Promotion {
  code: string
  discountAmount: number
  data?: { campaign?: { labels?: { key: string; value: string }[] } }
  /** Why the code doesn't apply. */
  error?: { key: string; message: { en: string; vi: string } }
}

async function judgeCodes(
  codes: readonly string[],
  agentCode?: string,
): Promise<Answer<{ promotions: Promotion[] }>> {
  const asked = codes.map((code) => code.toUpperCase())
  const request = { proposalNo: proposalNo(), codes: asked, agentCode }
  const answer = await post<{ promotions: Promotion[] }>(
    RegisterFlowEnum.journeyPromotionApplyCode,
    request,
    { promotions: [{ code: '' }] },
  )
  const judged = answer.data?.promotions.map(({ code }) => code.toUpperCase()) ?? asked
  // The service behind it refuses in a success of its own. A code that it leaves out isn't refused.
  const isWhole = !('ErrorCode' in answer) && asked.every((code) => judged.includes(code))
  return isWhole ? answer : { error: { error: {} } }
}

export const validatePromoCode = (codes: readonly string[], agentCode?: string) =>
  ask(() => judgeCodes(codes, agentCode))

/** What codes take off that were applied before, or why one of them doesn't count; nothing where that can't be told. */
export async function discountOf(codes: readonly string[], agentCode?: string) {
  const { data } = await quietly(judgeCodes(codes, agentCode))
  if (!data) return undefined
  const refusal = data.promotions.find(({ error }) => error)?.error
  const discount = data.promotions.reduce((sum, { discountAmount }) => sum + discountAmount, 0)
  return refusal ? { refusal } : { discount }
}

interface FamilyHealth {
  members: { insuredFullName?: string; insuredMemberDob?: string }[]
  premium: number
  discountPercentage: number
  discountAmount: number
  totalPremium: number
}

export const getMemberFamilyHealth = () =>
  quietly(
    http.user
      .get<Answer<FamilyHealth>>(RegisterFlowEnum.getMemberFamilyHealth, {
        params: { processId: proposalNo() },
      })
      .then((result) => answerOf(result, { like: { members: [] } })),
  )

/** What is known of the policy that was paid for. */
export interface IssuedPolicy {
  /** Empty until the policy is issued. */
  policyNumber?: string
  isSuccess?: boolean
  buyType?: 'NORMAL' | 'B1G1'
  getOnePromotion?: object
  lotteryData?: object
  paidAmount?: number
  premiumAmount?: number
  issueDate?: string
  policyName?: string
  insurer?: string
  paymentMethod?: string
  referrerName?: string
}

export const issuePolicyCheck = (proposalId: string) =>
  quietly(post<IssuedPolicy>(RegisterFlowEnum.IssuePolicyCheck, { proposalId }))

/** Whether the call centre has spoken with the buyer, where it must. What is asked again and again tells a fault once. */
export async function callCheck({ isQuiet = false } = {}) {
  if (getSession() !== 'signedIn') return notSent
  const path = pathTo(RegisterFlowEnum.callCheck, proposalNo())
  const answer = await quietly(
    http.user.get<Answer<{ success?: boolean }>>(path).then((result) => answerOf(result)),
  )
  if (answer.error && !isQuiet) handleBackendError(answer.error.error?.errors, path)
  return answer
}
