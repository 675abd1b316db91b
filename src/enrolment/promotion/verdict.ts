/*
 * Translates the backend's judgment of a code into a reason against it or into the form in which
 * it is stored. Both rest on campaign labels. In codes.ts, reasonAgainst sorts first, and only
 * codes without a reason go on to toApplied.
 */
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { I18n } from '@/i18n'

import { isReferralCode } from './reward'
import type { AppliedCode } from './state'

export interface JudgedCode {
  code: string
  discountAmount?: number
  /** Why it doesn't count. */
  error?: { key?: string; message?: { vi?: string; en?: string } | null } | null
  data?: { campaign?: { labels?: { key: string; value?: string }[] | null } | null } | null
}

const EXPIRED = 'PROMO_CODE_EXPIRED(400065)'

/**
 * A missing label reads as '', so callers can compare without checking.
 */
export const labelOf = ({ data }: JudgedCode, key: string) =>
  findBy(data?.campaign?.labels, 'key', key)?.value ?? ''

const isReward = (judged: JudgedCode) => labelOf(judged, 'mgmPromotion') === 'yes'

export const toApplied = (judged: JudgedCode): AppliedCode => ({
  code: judged.code,
  discount: judged.discountAmount,
  locksAgent: labelOf(judged, 'excludedAgentCode') === 'all' || !!labelOf(judged, 'fecReferralCode'),
  isReward: isReward(judged),
})

/** Why a code doesn't count: "expired" and "invalid" are told in a popup, anything else in these words. */
export type Reason = { kind: 'expired' | 'invalid' | 'words'; words: string }

export function reasonAgainst(judged: JudgedCode, agentCode: unknown): Reason | undefined {
  // A reward for friends counts only beside the friend's code.
  const isAlone = isReward(judged) && !isReferralCode(agentCode)
  if (!judged.error) return isAlone ? { kind: 'invalid', words: I18n.invalidPromotionCode } : undefined
  const { key, message } = judged.error
  if (key === EXPIRED) return { kind: 'expired', words: '' }
  // With one language missing, a refusal that has a key becomes "invalid" and gets the general
  // words.
  if (message?.vi && message.en) {
    return { kind: 'words', words: matchingText(message) }
  }
  // An error without a key gives empty words, yet still counts as a refusal.
  return key ? { kind: 'invalid', words: I18n.invalidPromotionCode } : { kind: 'words', words: '' }
}
