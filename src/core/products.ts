import { I18n, type TextKey } from '@/i18n'

// Identifiers as the backend and the product gateway send them; always compared as texts.

export const ProductIdEnum = {
  CTPL: '10014',
  SH: '30002',
  HOPICASH: '30001',
  DENGUE: '30004',
  DIDEDODA: 'DIDEDODA',
  UTV: 'UTV',
  HCA: '30001',
  DFE: '30004',
  PHD: '10002',
  NG_MC: 'NG_MC',
  FHE: '30003',
  PAD: '10005',
  DENTAL: 'SUCKHOE_BL01',
  MATERNITY: 'SUCKHOE_BL02',
  TERM_LIFE: '20001',
  COMPREHENSIVE: 'CN.6',
  PERSONAL_HEALTH: '30005',
  HOUSEHOLD: '30006',
  EVA_CARE: 'DODARAR',
  EMPLOYEE: '30009',
  VBI: 'VBI',
  LADY_FIRST: 'LF01',
  UVL: 'BV-NAUVL05',
  TRAVEL_EASY: 'travel-easy',
  FAMILY_ACCIDENT: '10007',
  CTPL_CAR: 'XE',
  CRACKED_SCREEN: 'CSP',
  PD_CAR: 'XE_PD',
  MSIG_CTPL: '10016',
  BILLING_PROTECTION: '30010',
  SELF_EMPLOYEE_PROTECTION: 'SEP',
  VODADEDA: 'VODADEDA',
  OPES: 'CSP_OPES',
} as const

/** What a product insures, for what holds for every cover of the kind. */
const covered: Partial<Record<string, 'car' | 'shop'>> = {
  [ProductIdEnum.CTPL_CAR]: 'car',
  [ProductIdEnum.PD_CAR]: 'car',
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: 'shop',
}
type ProductId = string | null | undefined
export const coversCar = (productId: ProductId) => covered[productId ?? ''] === 'car'
export const coversShop = (productId: ProductId) => covered[productId ?? ''] === 'shop'

export const SubCategoryNameEnum = {
  SingleHealth: '1',
  WomanCare: '9',
  Accident: '4',
  CancerCare: '2',
  CriticalIllness: '3',
  Motorbike: '7',
  MobileProtection: '8',
  Life: '10',
  FamilyCare: '12',
  CancerCareAdam: '16',
  Employee: '13',
  FamilyTravel: '19',
  InternationalTravel: '20',
  DomesticTravel: '777',
  FamilyAccident: '5',
  CTPLAutomobile: '25',
  UniversalLife: '23',
  Automobile: '11',
  Vehicle: '24',
} as const

const ofCars: readonly (string | undefined)[] = [
  SubCategoryNameEnum.Automobile,
  SubCategoryNameEnum.Vehicle,
  SubCategoryNameEnum.CTPLAutomobile,
]
/** Whether a sub-category has covers for cars, be they of products that the app doesn't know. */
export const listsCars = (subCategoryId: string | undefined) => ofCars.includes(subCategoryId)

export const ProductCodeEnum = {
  CTPL: 'CTP',
  PHD: 'PHD',
  CHI: 'CHI',
  UVL: 'UVL',
  CTP_MSIG: 'CTP_MSIG',
} as const

/** Kinds of the documents of a product. */
export const DocumentTypeEnum = {
  /** Opens as a page of its own, not as a PDF. */
  TERM_AND_CONDITIONS: 'Term & Condition',
  MORBIDITY_TABLE: 'Morbidity Table',
} as const

/** The figures that a product may name in its own words. */
export const ProductDescTitleEnum = {
  PERMIUM_PER_PERSON: 'premiumPerPerson',
  PREMIUM: 'premium',
  SUM_INSURED: 'sum',
} as const
export type ProductDescTitle = (typeof ProductDescTitleEnum)[keyof typeof ProductDescTitleEnum]

/** The notes on their benefits carry amounts. */
export const PRODUCT3LEVELS: readonly string[] = [
  ProductIdEnum.DIDEDODA,
  ProductIdEnum.EVA_CARE,
  ProductIdEnum.BILLING_PROTECTION,
]

const subCategoryNames = new Map<string, TextKey>([
  [SubCategoryNameEnum.SingleHealth, 'singleHealth'],
  [SubCategoryNameEnum.WomanCare, 'womanCare'],
  [SubCategoryNameEnum.Accident, 'accident'],
  [SubCategoryNameEnum.CancerCare, 'cancerCare'],
  [SubCategoryNameEnum.CriticalIllness, 'criticalIllness'],
  [SubCategoryNameEnum.Motorbike, 'motorbike'],
  [SubCategoryNameEnum.MobileProtection, 'mobileProtection'],
  [SubCategoryNameEnum.Life, 'life'],
  [SubCategoryNameEnum.FamilyCare, 'familyCare'],
])

/** Only some sub-categories have a name of the app's own. */
export function getSubCategoryName(subCategoryId: string) {
  const key = subCategoryNames.get(subCategoryId)
  return key ? I18n[key] : ''
}
