export { fillMasterData, loadMasterData } from './load'
export { documentNames, tableNames } from './sources'
export { holdMasterData, selectHeld, selectList } from './state'
export type {
  CarBrand,
  District,
  Insurer,
  MasterData,
  MasterRecord,
  PhoneBrand,
  Province,
  WaitingPeriodGroup,
  Ward,
} from './types'
