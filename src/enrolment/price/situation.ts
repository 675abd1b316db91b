import type { ProductConfiguration } from '@/backend'
import type { FieldName } from '@/forms'
import type { PlanDetail } from '@/plan'

import type { JourneyInfo } from '../journey/types'

/** What the card of a policy is told from. */
export interface Situation {
  journey: JourneyInfo
  configuration: ProductConfiguration | undefined
  /** The plan with amounts that count. */
  plan: PlanDetail | undefined
  /** Present answers of the application. */
  get: (id: FieldName) => unknown
  hasCodes: boolean
}
