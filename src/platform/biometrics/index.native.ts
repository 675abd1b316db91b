import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication'
import { Linking, Platform } from 'react-native'

import { succeeds } from '../succeeds'
import type { Biometrics, BiometricResult, BiometricSensor } from './types'

export type * from './types'

const results: Partial<Record<LocalAuthenticationError, BiometricResult>> = {
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'cancelled',
  not_enrolled: 'notAvailable',
  not_available: 'notAvailable',
  passcode_not_set: 'notAvailable',
}

async function findSensor(): Promise<BiometricSensor> {
  if (!(await hasHardwareAsync())) return { state: 'notAvailable' }
  const types = await supportedAuthenticationTypesAsync()
  // Android names every sensor it has and lets the user choose; the finger is what its prompt asks for first.
  const kind = types.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face'
  return { kind, state: (await isEnrolledAsync()) ? 'ready' : 'notEnrolled' }
}

export const biometrics: Biometrics = {
  getSensor: () => findSensor().catch(() => ({ state: 'notAvailable' })),
  async prompt({ title, reason, description, cancelText }) {
    try {
      const answer = await authenticateAsync({
        promptMessage: Platform.OS === 'ios' ? reason : title,
        promptSubtitle: reason,
        promptDescription: description,
        cancelLabel: cancelText,
        fallbackLabel: '',
        disableDeviceFallback: true,
      })
      return answer.success ? 'passed' : (results[answer.error] ?? 'failed')
    } catch {
      return 'notAvailable'
    }
  },
  openSettings: () =>
    succeeds(
      Platform.OS === 'ios'
        ? Linking.openSettings()
        : Linking.sendIntent('android.settings.SECURITY_SETTINGS'),
    ),
}
