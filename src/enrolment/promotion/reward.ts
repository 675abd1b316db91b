import { getReferralCode } from '@/referral'

import { promotion } from './state'

/** Friends recommend the app with codes of their own, which stand in the place of an agent's. */
export const isReferralCode = (code: unknown) => typeof code === 'string' && /^TAV\d{9}$/.test(code)

/** Whose code it is, and the promotion code that comes with it. Each is asked about once. */
export async function friendBehind(referral: string) {
  const { friend } = promotion.read()
  if (friend?.referral === referral) return friend
  const { data } = await getReferralCode(referral)
  if (!data) return undefined
  const found = { referral, name: data.name ?? '', reward: data.rewardData?.promoCode ?? '' }
  promotion.write({ friend: found })
  return found
}
