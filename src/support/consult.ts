/*
 * Dials the hotline from the remote configuration, read from the store at each call, or
 * contactHotline when that is missing or empty.
 */
import { OfflineSettingSelector } from '@/backend'
import { contactHotline } from '@/core/constants'
import { callNumber } from '@/core/links'
import { RootStore } from '@/core/state'

/** Calls those who advise on a purchase. */
export function callConsultant() {
  const { tel4VNHotLine } = OfflineSettingSelector.hotlineConfigsSelector(RootStore.getState())
  return callNumber(tel4VNHotLine || contactHotline)
}
