import { useEffect, useEffectEvent, useRef } from 'react'

import {
  answerOf,
  ask,
  GeneralInformationSelectors,
  http,
  isDenial,
  MGMFlowEnum,
  requireSignIn,
  type Answer,
} from '@/backend'
import { getSession } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'

/** What friends get who come by a referral link. */
export interface Campaign {
  labels?: { key: string; value?: unknown }[] | null
  promoCode?: string
  referrerData?: { referralCode?: string }[] | null
}

const loadCampaign = () =>
  ask(async () => answerOf(await http.user.get<Answer<Campaign>>(MGMFlowEnum.CampaignOfReferralProgram)))

/**
 * The campaign of a user who came by a friend's link. It belongs to an account: guests are asked to sign in first. What
 * a purchase calls asks again where nobody has answered; the first time that this is in vain it says so, and answers
 * nothing.
 */
export function useReferralCampaign(wanted: Parameters<typeof requireSignIn>[0]) {
  const isReferred = !!useRootSelector(GeneralInformationSelectors.referralCodeSelector)
  const found = useRef<{ campaign?: Campaign }>(undefined)
  const isWarned = useRef(false)

  async function load() {
    const answer = await loadCampaign()
    // A denial is an answer: there is no discount.
    if (answer.data || isDenial(answer)) found.current = { campaign: answer.data }
  }
  const loadFirst = useEffectEvent(() => requireSignIn(wanted) && load())
  useEffect(() => {
    if (isReferred) void loadFirst()
  }, [isReferred])

  return async () => {
    if (!isReferred || getSession() !== 'signedIn') return {}
    if (!found.current) await load()
    if (found.current || isWarned.current) return found.current ?? {}
    isWarned.current = true
    showWarning(I18n.friendsDiscountMissing)
    return undefined
  }
}
