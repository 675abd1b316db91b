/*
 * Describes the browser once, as the module loads, in the shape that phones use: the id from
 * storage, the names from the user agent and the version from the Expo config.
 */
import Constants from 'expo-constants'

import { storage } from '../storage'
import type { Device } from './types'

export type { Device } from './types'

const ID_KEY = 'deviceId'

function getUniqueId() {
  const kept = storage.get(ID_KEY)
  if (kept) return kept
  const bytes = [...crypto.getRandomValues(new Uint8Array(8))]
  // Eight bytes make 16 hex digits. Without the padding a byte of 5 would give "5" instead of
  // "05", and the length would vary.
  const id = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('')
  storage.set(ID_KEY, id)
  return id
}

const appVersion = Constants.expoConfig?.version ?? ''
const { userAgent } = navigator
const modelName = /iPhone|iPad|Macintosh|Android|Windows|Linux/.exec(userAgent)?.[0] ?? 'Browser'

export const device: Device = {
  uniqueId: getUniqueId(),
  hardwareId: modelName,
  modelName,
  systemName: /iPhone|iPad|Macintosh/.test(modelName) ? 'ios' : 'android',
  appVersion,
  // Builds are counted for the stores only; the version's last part follows them.
  buildNumber: appVersion.slice(appVersion.lastIndexOf('.') + 1),
  isIOS: true,
}
