export { fillMasterData, loadMasterData } from './load'
export { documentNames, tableNames } from './sources'
export { holdMasterData, selectHeld, selectList } from './state'
export type {
  CarBrand,
  District,
  Insurer,
  MasterData,
  MasterDataName,
  MasterRecord,
  PhoneBrand,
  Province,
  WaitingPeriodGroup,
  Ward,
} from './types'
