import { defineState } from '@/core/state'

/** A code that counts towards the premium. */
export interface AppliedCode {
  code: string
  /** What it takes off; not known until the backend has said so. */
  discount?: number
  /** There is no reward besides: the agent can't be changed. */
  locksAgent?: boolean
  /** It has come by a friend's code. */
  isReward?: boolean
}

/** What is known of who advised the customer. The codes themselves stand in the application. */
export interface Advice {
  /** The agent's or friend's code that was found valid; until then another can be typed. */
  valid: string
  /** What was typed and not judged yet. */
  typed?: string
  name: string
  isRemovable: boolean
  /** What is wrong with the code that was tried last. */
  message?: string
  /** How often something stood in the way of a code that the user has typed, or wanted to go on with. */
  reminders: number
  /** How the supervisor is called, by the code that was found valid. */
  supervisor?: { code: string; name: string }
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
  /** How often the user wanted to go on without applying what was typed. */
  reminders: number
  /** Who stands behind a friend's code, and the promotion code that comes with it. */
  friend: { referral: string; name: string; reward: string } | undefined
  advice: Advice
}

export const noAdvice: Advice = { valid: '', name: '', isRemovable: false, reminders: 0 }

const nothing: Promotion = {
  applied: [],
  known: undefined,
  isLockExplained: false,
  typed: '',
  isUnsent: false,
  message: '',
  reminders: 0,
  friend: undefined,
  advice: noAdvice,
}

export const promotion = defineState({
  name: 'promotion',
  initial: nothing,
  user: 'all',
  passing: 'all',
})

/** Every stage begins without what was typed on another. */
export const forgetCodes = () => promotion.write(nothing)
