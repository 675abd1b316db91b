import { answerOf, ask, http, MGMFlowEnum, pathTo, type Answer } from '@/backend'

import { promotion } from './state'

/** Friends recommend the app with codes of their own, which stand in the place of an agent's. */
export const isReferralCode = (code: unknown) => typeof code === 'string' && /^TAV\d{9}$/.test(code)

interface Referrer {
  rewardData?: { promoCode?: string }
}

/** The promotion code that comes with a referral. Each referral is asked about once. */
export async function rewardFor(referral: string) {
  const { reward } = promotion.read()
  if (reward?.referral === referral) return reward.code
  const { data } = await ask(async () =>
    answerOf(await http.user.get<Answer<Referrer>>(pathTo(MGMFlowEnum.ReferralCode, referral))),
  )
  const code = data?.rewardData?.promoCode
  if (code) promotion.write({ reward: { referral, code } })
  return code
}
