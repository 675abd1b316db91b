import { OfflineSettingService } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'

import type { JourneyField, JourneyInfo } from './journey/types'

/** For tests: an application at its review. */
export const journeyOf = (carrierProductId: string, more: Partial<JourneyInfo> = {}): JourneyInfo => ({
  processId: '1',
  applicationStage: 'REVIEW',
  currentStage: 'Review',
  carrierId: 'BMI',
  carrierPlanId: 'P1',
  carrierProductId,
  ...more,
})

export const fieldsOf = (values: Record<string, unknown>): JourneyField[] =>
  Object.entries(values).map(([id, value]) => ({ id, value }))

/** For tests: the products for which a published setting holds. */
export const publish = (lists: Partial<Record<GeneralSettingProperty, string[]>>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(lists) } })
