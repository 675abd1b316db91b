/*
 * Declares the shapes of the master data and gathers them in one record, so that a list's name
 * also tells the type of its rows.
 */
import type { MasterRecord } from '@/core/label'

import type { Province } from '../data/administrativeUnits'

export type { MasterRecord } from '@/core/label'
export type { District, Province, Ward } from '../data/administrativeUnits'

/** Found by `Code`, never by `Id`. */
export interface Insurer extends MasterRecord {
  Code: string
}
export interface WaitingPeriodGroup extends MasterRecord {
  GroupId: string
}

/**
 * Serves both `cars` and `pdCars`, so a change here reaches both lists.
 */
export interface CarBrand {
  brand: string
  brand_code: string
  models: { model: string; model_code: string }[]
}
export interface PhoneBrand {
  brand: string
  models: { model: string }[]
}
export interface StaticAppConfiguration {
  /** Products that ask for consent to the use of personal data first. */
  productIdConfirmDecree13ByProduct?: string[]
}

/**
 * `appConfigOnS3` is a single record while its neighbours are lists, so code that takes any name
 * can't count on an array.
 */
export interface MasterData {
  addressMaster: Province[]
  phoneBrands: PhoneBrand[]
  appConfigOnS3: StaticAppConfiguration
  cars: CarBrand[]
  pdCars: CarBrand[]

  relations: MasterRecord[]
  relationsBeneficiary: MasterRecord[]
  waitingPeriodGroupRelation: WaitingPeriodGroup[]
  annualAmount: MasterRecord[]
  carriersMaster: Insurer[]
  riders: MasterRecord[]
  emiMaster: MasterRecord[]
  insuredPeriodBillingProtection: MasterRecord[]
}
export type MasterDataName = keyof MasterData
