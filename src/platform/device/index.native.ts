import { uuid } from 'expo'
import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { designName, modelId, modelName } from 'expo-device'
import * as SecureStore from 'expo-secure-store'
import { Platform } from 'react-native'

import type { Device } from './types'

export type { Device } from './types'

const ID_KEY = 'deviceId'
const ID_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** iOS gives no lasting id at once; the keychain keeps one, also when the app is installed again. */
function getKeptId() {
  try {
    const kept = SecureStore.getItem(ID_KEY, ID_OPTIONS)
    if (kept) return kept
    const id = uuid.v4()
    SecureStore.setItem(ID_KEY, id, ID_OPTIONS)
    return id
  } catch {
    return uuid.v4()
  }
}

const isIOS = Platform.OS === 'ios'

export const device: Device = {
  uniqueId: isIOS ? getKeptId() : getAndroidId(),
  hardwareId: (isIOS ? modelId : designName) ?? '',
  modelName: modelName ?? '',
  systemName: isIOS ? 'ios' : 'android',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  isIOS,
}
