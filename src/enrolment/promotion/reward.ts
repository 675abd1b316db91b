import { getReferralCode } from '@/referral'

import { promotion } from './state'

/** Friends recommend the app with codes of their own, which stand in the place of an agent's. */
export const isReferralCode = (code: unknown) => typeof code === 'string' && /^TAV\d{9}$/.test(code)

async function find(referral: string) {
  const { data } = await getReferralCode(referral)
  if (!data) return undefined
  const friend = { referral, name: data.name ?? '', reward: data.rewardData?.promoCode ?? '' }
  promotion.write({ friend })
  return friend
}

let asked: { referral: string; friend: ReturnType<typeof find> } | undefined

/** Whose code it is, and the promotion code that comes with it. Callers that want to know at once share one request. */
export async function friendBehind(referral: string) {
  const { friend } = promotion.read()
  if (friend?.referral === referral) return friend
  if (asked?.referral !== referral) asked = { referral, friend: find(referral) }
  return asked.friend.finally(() => (asked = undefined))
}
