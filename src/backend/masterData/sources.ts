import { getS3ResourceLink } from '@/core/links'

import { EBaoPublicEndPointEnum as Gateway } from '../endPoints'
import { http, type HttpResult } from '../http'
import type { MasterData, MasterDataName } from './types'

interface Source<Content> {
  ask: () => Promise<HttpResult>
  /** An answer of another form, such as a proxy's page, would break whoever reads it. */
  isRight: (content: unknown) => boolean
  /** What the app itself brings along; loaded only when there is nothing else. */
  copy: () => Promise<Content>
  order?(content: Content): Content
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

const isListOf =
  (...members: string[]) =>
  (content: unknown) =>
    Array.isArray(content) &&
    content.length > 0 &&
    content.every((item) => isRecord(item) && members.every((member) => member in item))

const document = <Content>(
  path: string,
  isRight: Source<Content>['isRight'],
  copy: Source<Content>['copy'],
): Source<Content> => ({ ask: () => http.resources.get(getS3ResourceLink(path)), isRight, copy })

type Tables = typeof import('../data/masterTables')

const table = <Content>(
  path: string,
  pick: (tables: Tables) => Content,
  order?: Source<Content>['order'],
): Source<Content> => ({
  ask: () => http.gateway.get(path),
  isRight: isListOf('Id', 'Description'),
  copy: async () => pick(await import('../data/masterTables')),
  order,
})

const byId = <Row extends { Id: string }>(rows: Row[]) =>
  rows.toSorted((one, other) => (one.Id < other.Id ? -1 : 1))

/** Where each document and list comes from. */
export const sources: { [Name in MasterDataName]: Source<MasterData[Name]> } = {
  addressMaster: document(
    'provinces/places.json',
    isListOf('province', 'province_code', 'districts'),
    async () => (await import('../data/administrativeUnits')).administrativeUnits,
  ),
  phoneBrands: document(
    'phone-brands/phone-brands.json',
    isListOf('brand', 'models'),
    async () => (await import('../data/phoneBrands')).phoneBrands,
  ),
  appConfigOnS3: document(
    'appconfig/appconfig.json',
    (content) => isRecord(content) && !Array.isArray(content),
    async () => ({ productIdConfirmDecree13ByProduct: ['CSP_OPES'] }),
  ),
  cars: document(
    'car/nested_car.json',
    isListOf('brand', 'brand_code', 'models'),
    async () => (await import('../data/cars')).CAR_BRANDS_FALLBACK,
  ),
  pdCars: document(
    'car/nested-pd-car.json',
    isListOf('brand', 'brand_code', 'models'),
    async () => (await import('../data/cars')).PD_CAR_BRANDS_FALLBACK,
  ),

  relations: table(Gateway.LoadRelationshipList, (tables) => tables.SUB_RELATIONSHIP_FALLBACK),
  relationsBeneficiary: table(
    Gateway.LoadRelationshipBeneficiaryList,
    (tables) => tables.RELATIONSHIP_WITH_INSURED_FALLBACK,
  ),
  waitingPeriodGroupRelation: table(
    Gateway.LoadWaitingPeriodGroupRelation,
    (tables) => tables.WAITING_PERIOD_GROUP_RELATION_FALLBACK,
  ),
  annualAmount: table(Gateway.LoadAnnualAmount, (tables) => tables.ANNUAL_AMOUNT_FALLBACK),
  carriersMaster: table(Gateway.LoadCarrierMasterDetail, (tables) => tables.CARRIER_MASTER_FALLBACK),
  riders: table(Gateway.LoadRiderDetail, (tables) => tables.RIDER_MASTER_FALLBACK),
  emiMaster: table(Gateway.LoadEMIMaster, (tables) => tables.EMI_OPTION_FALLBACK, byId),
  insuredPeriodBillingProtection: table(
    Gateway.LoadInsuredPeriodBillingProtection,
    (tables) => tables.DURATION_FALLBACK,
    byId,
  ),
}

export const documentNames = [
  'addressMaster',
  'appConfigOnS3',
  'phoneBrands',
  'cars',
  'pdCars',
] as const satisfies MasterDataName[]

/** The gateway's tables, which need its token. */
export const tableNames = [
  'relations',
  'relationsBeneficiary',
  'waitingPeriodGroupRelation',
  'annualAmount',
  'carriersMaster',
  'riders',
  'emiMaster',
  'insuredPeriodBillingProtection',
] as const satisfies MasterDataName[]
