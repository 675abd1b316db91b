import type { RootState } from '@/core/state'

import type { FieldName, OfflineSettingState } from './fields'
import { offlineSettings, readSetting, writeSettings } from './state'

/** Reads and lowers what shows a popup: a field that is a flag, or the flag among a record's members. */
export function popupFlag<Name extends FieldName>(
  name: Name,
  member?: keyof NonNullable<OfflineSettingState[Name]>,
) {
  const flagOf = (value: OfflineSettingState[Name]) =>
    member ? (value as NonNullable<typeof value> | undefined)?.[member] : value
  return {
    isShown: (state: RootState) => !!flagOf(offlineSettings.select(state)[name]),
    close: () =>
      writeSettings({
        [name]: member ? { ...(readSetting(name) as object | undefined), [member]: false } : false,
      }),
  }
}
