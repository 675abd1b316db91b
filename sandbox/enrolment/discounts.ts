/*
 * Works out what an application costs once gifts and promotion codes are counted. A code ends
 * either in a discount or in a refusal, and both carry a discountAmount, 0 when refused, so
 * amountDue can subtract the results without looking for errors. A gift settles the matter before
 * any code is read.
 */
import type { Journey } from '../data/journeys.ts'
import { promoCodes } from '../data/promoCodes.ts'
import { gifts } from '../data/promotions.ts'
import { offerOf } from '../policies.ts'
import type { State } from '../state.ts'

const premiumOf = ({ answers }: Journey) => Number(answers.premium)

const reasons = {
  unknown: ['PROMO_CODE_INVALID(400050)', 'This code does not exist.', 'Mã ưu đãi không tồn tại.'],
  over: ['PROMO_CODE_EXPIRED(400065)', 'This code has expired.', 'Mã ưu đãi đã hết hạn.'],
  otherProduct: [
    'PROMO_CODE_INVALID_INCLUDED_PRODUCT_ID(400052)',
    'This code is for other products.',
    'Mã ưu đãi không áp dụng cho sản phẩm này.',
  ],
} as const

const refusal = (code: string, [key, en, vi]: readonly [string, string, string]) => ({
  code,
  discountAmount: 0,
  error: { key, message: { en, vi } },
})

/** What a promotion code takes off an application, or why it doesn't. */
export function tryPromoCode(code: string, journey: Journey) {
  const promotion = promoCodes[code]
  if (!promotion) return refusal(code, reasons.unknown)
  const { discount, isOver, productIds, isForFriends } = promotion
  if (isOver) return refusal(code, reasons.over)
  // A promotion without productIds holds for whatever product the application is for.
  if (productIds && !productIds.includes(offerOf(journey).product.id))
    return refusal(code, reasons.otherProduct)

  // A discount above 1 is a sum of money, one up to 1 a share of the premium: 0.1 of 1,234,567 is
  // 123,456.7, rounded to 123,457.
  const discountAmount = discount > 1 ? discount : Math.round(premiumOf(journey) * discount)
  const labels = [
    { key: 'discountType', value: discount > 1 ? 'amount' : 'percent' },
    ...(isForFriends ? [{ key: 'mgmPromotion', value: 'yes' }] : []),
  ]
  return { code, discountAmount, data: { campaign: { labels } } }
}

/** Whether the plan comes for free because the customer has bought another. */
export const isGift = ({ userId, planId, refPolicyNumber }: Journey, state: State) =>
  !refPolicyNumber && !!state.of(gifts)[userId]?.some(({ getPlanId }) => getPlanId === planId)

/** What remains to be paid. */
export function amountDue(journey: Journey, state: State) {
  if (isGift(journey, state)) return 0
  const codes = String(journey.answers.promotionCodelist ?? '')
    .split(',')
    .filter(Boolean)
  // Codes are reckoned from the full premium, not from what the one before left: two codes of 0.1
  // on 1,000,000 leave 800,000.
  const discounts = codes.map((code) => tryPromoCode(code, journey).discountAmount)
  return Math.max(
    0,
    discounts.reduce((rest, discount) => rest - discount, premiumOf(journey)),
  )
}
