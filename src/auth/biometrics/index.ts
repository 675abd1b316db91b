export { BiometricDialog, type BiometricQuestion } from './BiometricDialog'
export { BiometricSettingService } from './service'
export { BiometricSettingSelector } from './state'
export { useBiometricOffer } from './useBiometricOffer'
