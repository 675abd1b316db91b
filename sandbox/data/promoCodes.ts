import { travel } from './catalogue/travel.ts'
import { campaign } from './referrals.ts'

interface PromoCode {
  /** Up to 1 it is a part of the premium, above that an amount in dong. */
  discount: number
  isOver?: boolean
  /** Otherwise it holds for every product. */
  productIds?: string[]
  /** Only together with somebody's referral code. */
  isForFriends?: boolean
}

export const promoCodes: Record<string, PromoCode> = {
  TAVARO10: { discount: 0.1 },
  CAPHE: { discount: 50_000 },
  QUATANG: { discount: 1 },
  DULICH10: { discount: 0.1, productIds: travel.flatMap(({ products }) => products.map(({ id }) => id)) },
  TETDOANVIEN: { discount: 0.2, isOver: true },
  [campaign.promoCode]: { discount: 0.1, productIds: campaign.productIds, isForFriends: true },
}
