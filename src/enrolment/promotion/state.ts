import { defineState } from '@/core/state'

/** A code that counts towards the premium. */
export interface AppliedCode {
  code: string
  /** What it takes off; not known until the backend has said so. */
  discount?: number
  /** Nobody gets a reward besides: the agent can't be changed. */
  locksAgent?: boolean
}

interface Promotion {
  /** What is known of the codes that the application holds. */
  applied: AppliedCode[]
  /** The codes that were last asked about, or written here, as the application writes them. */
  known: string | undefined
  /** The application came with codes that lock the agent. */
  isLockExplained: boolean
  typed: string
  /** Something was typed that the backend hasn't judged. */
  isUnsent: boolean
  message: string
  /** How often somebody wanted to go on without applying what was typed. */
  reminders: number
  /** The code that rewards a referral, by the referral's code. */
  reward: { referral: string; code: string } | undefined
}

const nothing: Promotion = {
  applied: [],
  known: undefined,
  isLockExplained: false,
  typed: '',
  isUnsent: false,
  message: '',
  reminders: 0,
  reward: undefined,
}

export const promotion = defineState({
  name: 'promotion',
  initial: nothing,
  user: 'all',
  passing: 'all',
})

/** Every stage begins without what was typed on another. */
export const forgetCodes = () => promotion.write(nothing)
