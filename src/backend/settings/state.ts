import { defineState, RootStore, type PayloadAction } from '@/core/state'

import { fields, fieldsWith, firstValues, type FieldName, type OfflineSettingState } from './fields'

/** A record that shows a popup keeps its answers over a restart, but not the popup. */
function withPopupsClosed(state: OfflineSettingState): OfflineSettingState {
  const closed: Record<string, unknown> = { ...state }
  for (const [name, { shownBy }] of Object.entries(fields)) {
    if (shownBy && closed[name]) closed[name] = { ...closed[name], [shownBy]: false }
  }
  return closed as OfflineSettingState
}

const forVisit = Object.fromEntries(fieldsWith('visit').map((name) => [name, firstValues[name]]))

export const offlineSettings = defineState({
  name: 'offlineSettingName',
  initial: firstValues,
  user: fieldsWith('user', 'run', 'visit'),
  passing: fieldsWith('moment', 'run', 'visit'),
  restored: withPopupsClosed,
  reducers: {
    write(state, { payload }: PayloadAction<Partial<OfflineSettingState>>) {
      Object.assign(state, payload)
    },
    visitStarted(state) {
      Object.assign(state, forVisit)
    },
  },
})

export const readSetting = <Name extends FieldName>(name: Name): OfflineSettingState[Name] =>
  offlineSettings.select(RootStore.getState())[name]

export const writeSettings = (changes: Partial<OfflineSettingState>) =>
  RootStore.dispatch(offlineSettings.actions.write(changes))
