import type { GiftOffer, ProductTagLink, PromotionTag } from '../../src/plan/types.ts'
import { toLocalTime } from './policies.ts'

/** The labels that hang from the cards of plans: one text for both languages, so words that both know. */
export const promotionTags: PromotionTag[] = [
  { id: '1', tagNameEn: 'Gift', iconId: 'gift', visualColor: '#DC6636', isEnabled: true },
  { id: '2', tagNameEn: 'Hot', iconId: 'none', visualColor: '#5C8D1D', isEnabled: true },
  { id: '3', tagNameEn: '2 min', iconId: 'quickPurchase', visualColor: '#DC6636', isEnabled: true },
  { id: '4', tagNameEn: 'New', iconId: 'none', visualColor: '#3B7BAA', isEnabled: true },
  { id: '5', tagNameEn: 'Tết', iconId: 'gift', visualColor: '#D92525', isEnabled: false },
]

const tagged: [planIds: string, ...tagIds: string[]][] = [
  ['PVI-FH_1 PVI-FH_2 PVI-FH_3 PVI-HC_1 LF01_1', '1'],
  ['30005_1 10005_1 UTV_1 travel-easy_1 20001_1', '2'],
  ['NG_MC_1 10014_1 XE_1 CSP_1', '3'],
  ['MIC-HC_1 VBI-CA_1 FWD-CI_1 SEP_1', '4'],
  ['10016_1 CSP_OPES_1', '4', '3'],
  ['BVL-TL_1 HDI-FH_1', '5', '2'],
]

export const productTags: ProductTagLink[] = tagged.flatMap(([planIds, ...tagIds]) =>
  planIds.split(' ').map((planId) => ({
    planId,
    productId: planId.slice(0, planId.lastIndexOf('_')),
    promotionProductTags: tagIds.map((tagId, displayOrder) => ({ tagId, displayOrder, isEnable: true })),
  })),
)

const nextYear = toLocalTime(Date.now() + 365 * 86_400_000)

/** What the first purchase of a plan brings along for free. */
export const wonWith: Record<string, GiftOffer> = {
  'PVI-HC_1': { getPlanId: 'NG_MC_1', getProductId: 'NG_MC', expireDate: nextYear },
}

/** Plans that users can have for free because they bought another, by the id of the user. */
export const gifts: Record<string, GiftOffer[]> = {
  1007: [{ getPlanId: 'NG_MC_1', getProductId: 'NG_MC', expireDate: nextYear }],
}
