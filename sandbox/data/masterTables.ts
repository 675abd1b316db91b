/*
 * Gathers the gateway's tables, mostly from the rows that the app has built in, so that both give
 * the same content. Insurers are numbered by their order: BMI gets the Id 1, and a new one put
 * before others shifts their Ids.
 */
import { load } from '../modules.ts'
import { insurers } from './insurers.ts'

/**
 * The cast only informs the compiler, so the path in the string and the one in the type must name
 * the same module.
 */
const rows = load(
  '../src/backend/data/masterTables.ts',
) as typeof import('../../src/backend/data/masterTables.ts')

/**
 * Without a Vietnamese text, the first description serves for both languages.
 */
const row = (Id: string, Description: string, VN_Description = Description) => ({
  Id,
  Description,
  VN_Description,
})

/** The gateway's data tables by name. A table without rows leaves the app to its built-in copy. */
export const masterTables: Record<string, object[]> = {
  SubRelationship: rows.SUB_RELATIONSHIP_FALLBACK,
  RelationshipWithInsured: rows.RELATIONSHIP_WITH_INSURED_FALLBACK,
  WaitingPeriodGroupRelation: rows.WAITING_PERIOD_GROUP_RELATION_FALLBACK,
  AnnualAmount: rows.ANNUAL_AMOUNT_FALLBACK,
  CarrierMaster: Object.entries(insurers).map(([Code, name], place) => ({
    ...row(String(place + 1), ...name),
    Code,
  })),
  RiderMaster: [
    ...rows.RIDER_MASTER_FALLBACK,
    row('8', 'Safe seat Insurance', 'Bảo hiểm tai nạn người ngồi trên xe'),
    row('15', 'New replacement', 'Thay thế mới'),
    row('16', 'Insurance for stolen or robbed parts', 'Bảo hiểm mất cắp, mất cướp bộ phận'),
    row('17', 'Garage selection', 'Lựa chọn garage sửa chữa'),
    row('19', 'Safe seat Insurance', 'Bảo hiểm tai nạn người ngồi trên xe'),
    row('18', 'Damage to engine caused by water', 'Thiệt hại động cơ do ngập nước'),
  ],
  EMIOption: rows.EMI_OPTION_FALLBACK,
  Duration: rows.DURATION_FALLBACK,
}
