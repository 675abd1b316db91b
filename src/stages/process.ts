import type { SectionEntry } from '@/sections'

import type { StageOfProcess } from './table'

/** What every process tells that the backend leads step by step. */
export interface Process extends StageOfProcess {
  /** The kind of stage; it decides on the screen. */
  applicationStage: string
  /** The backend's own names of this stage and of the one before. */
  currentStage: string
  previousStage?: string | null
  fields?: SectionEntry[] | null
  isBackAllowed?: boolean
  carrierId?: string
  carrierProductId?: string
  carrierPlanId?: string
  productCode?: string
  productVersion?: string
}
