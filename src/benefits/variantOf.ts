import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'

import type { VariantName } from './variants'

const {
  ProductCarNeedValidate,
  ProductShowBillingProtectionInformation,
  ProductShowCardInvestInformation,
  ProductShowInforCardTrip,
  ProductShowPDCarPropertyInformation,
  ProductsR2,
} = GeneralSettingPropertyEnum

/** The first that holds for a product wins. */
const rules: readonly [GeneralSettingProperty, VariantName][] = [
  [ProductShowCardInvestInformation, 'investment'],
  [ProductShowInforCardTrip, 'travel'],
  [ProductShowPDCarPropertyInformation, 'car'],
  [ProductShowBillingProtectionInformation, 'groups'],
]

/** How the benefits of a product are told. */
export function variantOf(productId: string | undefined): VariantName {
  if (!checkGeneralSetting(ProductsR2, productId)) return 'firstGeneration'
  return rules.find(([setting]) => checkGeneralSetting(setting, productId))?.[1] ?? 'general'
}

/** In the review of an application, some cars tell their benefits like anything else. */
export function variantInReview(productId: string | undefined): VariantName {
  const variant = variantOf(productId)
  return variant === 'car' && checkGeneralSetting(ProductCarNeedValidate, productId) ? 'general' : variant
}
