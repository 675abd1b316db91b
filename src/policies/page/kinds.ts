import { readAmount } from '@/core/amount'
import { coversShop } from '@/core/products'

import type { PolicyPage } from './context'

/** Protects one person who works for themselves. */
export const isForSelfEmployed = ({ policy }: PolicyPage) => !!policy.selfEmployedProtectionMember

/** Insures the premises of a business. */
export const isForShop = (page: PolicyPage) =>
  coversShop(page.policy.carrierProductId) && !isForSelfEmployed(page)

/** Insures those who work in a shop, too. */
export const hasEmployees = (page: PolicyPage) =>
  isForShop(page) &&
  !!readAmount(page.policy.numberOfEmployees) &&
  String(page.policy.riderOpted ?? '') !== '0'

/** Has a document for those who work in a shop. */
export const hasDocumentForEmployees = (page: PolicyPage) =>
  isForShop(page) && !!readAmount(page.policy.numberOfEmployees)
