import type { GeneralSettingProperty } from '../../../src/core/generalSetting.ts'
import type { CoverName } from './covers.ts'
import type { Text } from './subCategories.ts'

/** Sum insured in millions of dong, premium in thousands; a cover lasts a year unless it says otherwise. */
export type PlanRow = readonly [name: Text, sumInsured: number, premium: number, years?: number]

export interface Product {
  id: string
  insurer: string
  name: Text
  about: Text
  plans: PlanRow[]
  /** The part of the premium that is taken off. */
  discount?: number
  /** Ages at which somebody can be insured. */
  ages?: readonly [from: number, to: number]
  /** Ids of the riders that can be added. */
  riders?: string[]
  /** What the catalogue says where there is no amount. */
  describedAs?: { sumInsured: Text; premium: Text }
  productCode?: string
  cover?: CoverName
  price?: PriceRule
  switches?: GeneralSettingProperty[]
}

/** What an answer before the quote changes about the premium. */
export type PriceRule =
  | 'fixed'
  | 'age'
  | 'ageAndGender'
  | 'members'
  | 'family'
  | 'trip'
  | 'seats'
  | 'carValue'
  | 'investment'
  | 'loan'
  | 'employees'

/** The products of a sub-category, and what they have in common. */
export interface Shelf {
  subCategoryId: string
  price: PriceRule
  cover: CoverName
  switches?: GeneralSettingProperty[]
  products: Product[]
}

export const basic = ['Basic Plan', 'Gói Cơ bản'] as const
export const standard = ['Standard Plan', 'Gói Tiêu chuẩn'] as const
export const advanced = ['Advanced Plan', 'Gói Nâng cao'] as const
export const bronze = ['Bronze Plan', 'Gói Đồng'] as const
export const silver = ['Silver Plan', 'Gói Bạc'] as const
export const gold = ['Gold Plan', 'Gói Vàng'] as const
export const platinum = ['Platinum Plan', 'Gói Bạch kim'] as const
export const diamond = ['Diamond Plan', 'Gói Kim cương'] as const
