import type { Province } from '../data/administrativeUnits'

export type { District, Province, Ward } from '../data/administrativeUnits'

/** A row of one of the gateway's tables. `Id` is a text and is compared as one. */
export interface MasterRecord {
  Id: string
  /** In English; amounts and periods hold their value here. */
  Description: string
  VN_Description?: string
}
/** Found by `Code`, never by `Id`. */
export interface Insurer extends MasterRecord {
  Code: string
}
export interface WaitingPeriodGroup extends MasterRecord {
  GroupId: string
}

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
