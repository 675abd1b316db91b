/*
 * Declares the settings' state from the field table, whose groups decide what a sign-out clears
 * and what a restart forgets, and gives the service its way to read and write.
 */
import { defineState } from '@/core/state'

import { fields, fieldsWith, firstValues, type FieldName, type OfflineSettingState } from './fields'

/** A record that shows a popup keeps its answers over a restart, but not the popup. */
function withPopupsClosed(state: OfflineSettingState): OfflineSettingState {
  const closed: Record<string, unknown> = { ...state }
  for (const [name, { shownBy }] of Object.entries(fields)) {
    // Copies the record before closing it, so the given state stays unchanged; a missing record
    // stays missing.
    if (shownBy && closed[name]) closed[name] = { ...closed[name], [shownBy]: false }
  }
  return closed as OfflineSettingState
}

export const offlineSettings = defineState({
  name: 'offlineSettingName',
  initial: firstValues,
  user: fieldsWith('user', 'run', 'visit'),
  passing: fieldsWith('moment', 'run', 'visit'),
  restored: withPopupsClosed,
})
export const { write: writeSettings } = offlineSettings

export const readSetting = <Name extends FieldName>(name: Name): OfflineSettingState[Name] =>
  offlineSettings.read()[name]
