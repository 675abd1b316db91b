import type { FilterOption } from './types'

/** The tags of plans, as the catalogue numbers them. */
export const TagId = {
  Popular: '1',
  QuickPurchase: '2',
  BestSeller: '3',
  BestProtection: '4',
  Promotions: '5',
} as const

/** The tags by which a list can be filtered: keys of their texts. */
export const TagEnum = {
  Promotion: 'promotion',
  Popular: 'popular',
  BestProtection: 'bestProtection',
  QuickPurchase: 'quickPurchase',
} as const

const tags = [
  [TagEnum.Popular, TagId.Popular],
  [TagEnum.Promotion, TagId.Promotions],
  [TagEnum.BestProtection, TagId.BestProtection],
  [TagEnum.QuickPurchase, TagId.QuickPurchase],
] as const

export const getTagKeyWord = (): FilterOption[] =>
  tags.map(([title, idTag], id) => ({ id, title, isSelected: false, idTag }))
