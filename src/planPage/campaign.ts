import { useEffect, useEffectEvent, useState } from 'react'

import {
  answerOf,
  ask,
  GeneralInformationSelectors,
  http,
  MGMFlowEnum,
  requireSignIn,
  type Answer,
} from '@/backend'
import { useRootSelector } from '@/core/state'

/** What friends get who come by a referral link. */
export interface Campaign {
  labels?: { key: string; value?: unknown }[] | null
  promoCode?: string
  referrerData?: { referralCode?: string }[] | null
}

/** The campaign of a user who came by a friend's link. It belongs to an account: guests are asked to sign in first. */
export function useReferralCampaign(wanted: Parameters<typeof requireSignIn>[0]) {
  const [campaign, setCampaign] = useState<Campaign>()
  const isReferred = !!useRootSelector(GeneralInformationSelectors.referralCodeSelector)
  const load = useEffectEvent(async () => {
    if (!requireSignIn(wanted)) return undefined
    const { data } = await ask(async () =>
      answerOf(await http.user.get<Answer<Campaign>>(MGMFlowEnum.CampaignOfReferralProgram)),
    )
    return data
  })
  useEffect(() => {
    if (isReferred) void load().then(setCampaign)
  }, [isReferred])
  return campaign
}
