import { isDenial, reasonOf, type Answer } from '@/backend'
import type { TextKey } from '@/i18n'

import type { AgentCheck } from '../../journey/requests'

const REFERRAL_RULE = 'REFERRAL_RULE_VIOLATION(400053)'

/** No code goes without a word. */
const otherwise = { message: 'incorrectAgentCode' } as const

/** What is told, by the status of the check. */
const reasons: Record<string, AgentVerdict | undefined> = {
  VALID: { isValid: true },
  DISABLED: { message: 'disabledCode' },
  AGENT_NOT_VALID_FOR_PRODUCT: { isForOthers: true },
}

interface AgentVerdict {
  isValid?: boolean
  message?: TextKey
  /** What was stored stays. */
  isKept?: boolean
  /** The agent sells other products. */
  isForOthers?: boolean
  /** The friend's code counts in this other application. */
  usedIn?: string
}

/** What a check says of a code; nothing when nobody has judged it, as after a fault on the way. */
export function judgeAgent(answer: Answer<AgentCheck>): AgentVerdict | undefined {
  const { data, error } = answer
  if (data?.status) return reasons[data.status] ?? otherwise
  if (reasonOf(answer) === REFERRAL_RULE) {
    const told = String(error?.error?.errors?.[0]?.message ?? '')
    const usedIn = told.includes('codeAppliedForProcessId')
      ? told.split('=')[1]?.replace('}', '').trim()
      : undefined
    return { message: 'invalidReferralCode', isKept: true, usedIn }
  }
  return isDenial(answer) ? otherwise : undefined
}
