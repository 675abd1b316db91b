/*
 * Tells for each name of master data how to fetch it, what an answer must look like and which
 * bundled copy can stand in. `document` makes the entries read from the resource store by
 * `http.plain`, `table` those asked of the product gateway, and `sources` joins the two. Nothing
 * is requested or imported until `ask` or `copy` is called. `loadMasterData` checks an answer
 * against `sample` before it applies `order`; `fillMasterData` orders a copy without that check.
 */
import { getS3ResourceLink } from '@/core/links'

import { EBaoPublicEndPointEnum as Gateway } from '../endPoints'
import { http, type HttpResult } from '../http'
import type { CarBrand, MasterData, MasterDataName, MasterRecord } from './types'

interface Source<Content> {
  /**
   * May reject when the phone is offline; `loadMasterData` catches that and keeps what is held.
   */
  ask: () => Promise<HttpResult>
  /** What readers count on. */
  sample: Content
  /** What the app itself brings along; large, and therefore loaded only when there is nothing else. */
  copy: () => Promise<Content>
  order?(content: Content): Content
}

const document = <Content>(
  path: string,
  sample: Content,
  copy: Source<Content>['copy'],
): Source<Content> => ({ ask: () => http.plain.get(getS3ResourceLink(path)), sample, copy })

/**
 * A type only, so naming the module here doesn't load it.
 */
type Tables = typeof import('../data/masterTables')

/**
 * The sample has just `Id` and `Description`, so `hasShape` says nothing about the other fields of
 * a `Row`. The bundled tables share one module, from which `pick` takes the right one.
 */
const table = <Row extends MasterRecord>(
  path: string,
  pick: (tables: Tables) => Row[],
  order?: Source<Row[]>['order'],
): Source<Row[]> => ({
  ask: () => http.gateway.get(path),
  sample: [{ Id: '', Description: '' } as Row],
  copy: async () => pick(await import('../data/masterTables')),
  order,
})

/**
 * Ids are compared as texts, so "10" stands before "2". The loader orders before it compares with
 * what is held, so the same rows in another order count as no change. `toSorted` makes a new list
 * and leaves the bundled table as it is.
 */
const byId = <Row extends { Id: string }>(rows: Row[]) =>
  rows.toSorted((one, other) => (one.Id < other.Id ? -1 : 1))

/**
 * A sample counts by its shape, not its values: "BYD" meets the empty `brand`, while `models:
 * null` fails.
 */
const carBrands: CarBrand[] = [{ brand: '', brand_code: '', models: [{ model: '', model_code: '' }] }]

const documents = {
  addressMaster: document(
    'provinces/places.json',
    [
      {
        province: '',
        province_code: '',
        districts: [{ district: '', district_code: '', wards: [{ ward: '', ward_code: '' }] }],
      },
    ],
    async () => (await import('../data/administrativeUnits')).administrativeUnits,
  ),
  phoneBrands: document(
    'phone-brands/phone-brands.json',
    [{ brand: '', models: [{ model: '' }] }],
    async () => (await import('../data/phoneBrands')).phoneBrands,
  ),
  appConfigOnS3: document(
    'appconfig/appconfig.json',
    { productIdConfirmDecree13ByProduct: [''] },
    async () => ({ productIdConfirmDecree13ByProduct: ['CSP_OPES'] }),
  ),
  cars: document(
    'car/nested_car.json',
    carBrands,
    async () => (await import('../data/cars')).CAR_BRANDS_FALLBACK,
  ),
  pdCars: document(
    'car/nested-pd-car.json',
    carBrands,
    async () => (await import('../data/cars')).PD_CAR_BRANDS_FALLBACK,
  ),
}

/** Of the product gateway, which wants its token for them. */
const masterTables = {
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

/** Where each document and list comes from. */
export const sources: { [Name in MasterDataName]: Source<MasterData[Name]> } = {
  ...documents,
  ...masterTables,
}

/**
 * Taken from the same objects as `sources`, so an entry added to either group is listed too.
 * `Object.keys` gives plain strings, hence the cast.
 */
export const documentNames = Object.keys(documents) as (keyof typeof documents)[]
export const tableNames = Object.keys(masterTables) as (keyof typeof masterTables)[]
