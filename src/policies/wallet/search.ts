import { removeVietnameseAccent } from '@/core/text'
import { checkCurrentLanguageIsEnglish } from '@/i18n'
import type { CataloguePlan } from '@/plan'

import type { PolicyRecord } from '../records'

interface Named {
  productNameVi?: string
  productNameEn?: string
}

/** The policies whose product has one of the words in its name: in today's catalogue, or when it was sold. */
export function searchPolicies(
  text: string,
  policies: readonly PolicyRecord[],
  plans: readonly CataloguePlan[],
) {
  const words = removeVietnameseAccent(text).split(' ').filter(Boolean)
  const key = checkCurrentLanguageIsEnglish() ? 'productNameEn' : 'productNameVi'
  const isMeant = (named: Named | undefined) => {
    const name = removeVietnameseAccent(named?.[key] ?? '')
    return words.some((word) => name.includes(word))
  }
  const products = new Set(plans.filter(isMeant).map(({ productId }) => productId))
  return policies.filter(
    ({ carrierProductId, product }) => products.has(carrierProductId ?? '') || isMeant(product),
  )
}
