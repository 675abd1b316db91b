import { uuid } from 'expo'
import { getAndroidId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { designName, modelId, modelName } from 'expo-device'
import { Platform } from 'react-native'

import { getOrMakeSecret } from '../keychain/madeSecret.native'
import type { Device } from './types'

export type { Device } from './types'

/** iOS gives no lasting id at once; the keychain keeps one, also when the app is installed again. */
function getKeptId() {
  const makeId = () => uuid.v4()
  try {
    return getOrMakeSecret('deviceId', makeId)
  } catch {
    return makeId()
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
