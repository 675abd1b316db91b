import { load } from '../modules.ts'

const rows = load(
  '../src/backend/data/masterTables.ts',
) as typeof import('../../src/backend/data/masterTables.ts')

/** The gateway's data tables by name. A table without rows leaves the app to its built-in copy. */
export const masterTables: Record<string, object[]> = {
  SubRelationship: rows.SUB_RELATIONSHIP_FALLBACK,
  RelationshipWithInsured: rows.RELATIONSHIP_WITH_INSURED_FALLBACK,
  WaitingPeriodGroupRelation: rows.WAITING_PERIOD_GROUP_RELATION_FALLBACK,
  AnnualAmount: rows.ANNUAL_AMOUNT_FALLBACK,
  CarrierMaster: rows.CARRIER_MASTER_FALLBACK,
  RiderMaster: rows.RIDER_MASTER_FALLBACK,
  EMIOption: rows.EMI_OPTION_FALLBACK,
  Duration: rows.DURATION_FALLBACK,
}
