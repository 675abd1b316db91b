import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import { findBy, recordsOf } from '@/core/lists'
import type { ProductDescTitle } from '@/core/products'
import { RootStore } from '@/core/state'
import { checkSeats } from '@/core/vehicles'

import { remoteDocument, type InBothLanguages } from './settings'

// What is published about single products: switches that are on for some of them, and their own texts.

interface SeatLimitRules {
  productID: string
  rules?: SeatLimitRule[]
}
interface SeatLimitRule {
  purpose?: string
  purposeNumber?: number
  typesOfCar?: SeatLimit[]
}
interface SeatLimit {
  type: string
  seatLimit?: number
}

type GeneralSetting = Partial<Record<GeneralSettingProperty, string[]>> & {
  seatLimitRules?: SeatLimitRules[]
}

const generalSetting = remoteDocument<GeneralSetting>('generalSetting')

export function checkGeneralSetting(key: GeneralSettingProperty, id: string | undefined) {
  const members: unknown = generalSetting(RootStore.getState())[key]
  return Array.isArray(members) && members.includes(id)
}

const CALCULATORS = [
  GeneralSettingPropertyEnum.ShowSubcategoryLifeValidateAge,
  GeneralSettingPropertyEnum.ShowSubcategoryFamilyHealthWarningCalculator,
  GeneralSettingPropertyEnum.ShowSubCategoryTravel,
  GeneralSettingPropertyEnum.ShowSubcategoryServeyFinance,
  GeneralSettingPropertyEnum.ShowSubCategoryFamilyAccident,
  GeneralSettingPropertyEnum.ShowSubCategoryCTPLCar,
  GeneralSettingPropertyEnum.ShowSubcategoryCorporateInputNumber,
  GeneralSettingPropertyEnum.ShowSubCategoryPDCar,
  GeneralSettingPropertyEnum.ShowStagingMyInvestment,
  GeneralSettingPropertyEnum.ShowSubCategoryBillingProtection,
]

/** Whether a sub-category asks for something before it can tell prices. */
export const checkProductWithCalculator = (subCategoryId: string) =>
  CALCULATORS.some((key) => checkGeneralSetting(key, subCategoryId))

export interface CarChoice {
  productId: string
  typeOfCar: string | undefined
  purpose?: string
  purposeNumber?: number | string
}

/** The most seats a product takes for such a car; 0 when it sets no limit. */
export function getSeatLimitByProductIdAndPurposeAndTypeOfCarConfig(car: CarChoice) {
  const { seatLimitRules } = generalSetting(RootStore.getState())
  const { rules } = findBy(recordsOf<SeatLimitRules>(seatLimitRules), 'productID', car.productId) ?? {}
  const purposeNumber = Number.parseInt(String(car.purposeNumber), 10)
  const rule = recordsOf<SeatLimitRule>(rules).find(
    (one) => one.purpose === car.purpose || one.purposeNumber === purposeNumber,
  )
  return findBy(recordsOf<SeatLimit>(rule?.typesOfCar), 'type', car.typeOfCar)?.seatLimit ?? 0
}

export const checkSeatLimitByProductIdAndPurposeAndTypeOfCar = (seats: number, car: CarChoice) =>
  checkSeats(seats, getSeatLimitByProductIdAndPurposeAndTypeOfCarConfig(car))

type Text = InBothLanguages<string>
type FigureTexts = Partial<Record<ProductDescTitle, Text>>

/** What is particular to a product: its texts, and how its plans are loaded and named. */
export interface ProductConfiguration {
  productId: string
  name?: Text
  /** The name with markup. */
  htmlName?: Text
  description?: Text
  plans?: { planId: string; planDescription?: Text }[]
  notes?: Text[]
  conditionToJoin?: { title: Text; content: Text }
  prefixPlanName?: string
  /** The operation that loads its plan detail. */
  specificFunction?: string
  requireGender?: 'M' | 'F'
  titleTotalPremium?: Text
  descPremium?: Text
  descPremiumBaseOnType?: { type: string; description: Text }[]
  dict?: FigureTexts
  /** The wording once a policy is bought. */
  dictPolicy?: FigureTexts
  premiumBaseOnAge?: { mainPolicy?: Text; rider?: Text }
  descInsuredPeriod?: Text
  theMaturityBenefit?: Text
  periodicPremium?: Text
  premiumPaymentPeriod?: Text
  isShowYearInsuredPeriod?: boolean
}

const planConfigs = remoteDocument<ProductConfiguration[]>('planConfigs')

export const getProductConfig = (productId: string | undefined) =>
  planConfigs(RootStore.getState()).find((configuration) => configuration.productId === productId)
