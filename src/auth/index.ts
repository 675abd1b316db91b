export type { MPinChecked, Registered, UserData, UserDevice } from './answers'
export {
  BiometricDialog,
  BiometricSettingSelector,
  BiometricSettingService,
  useBiometricOffer,
} from './biometrics'
export { PhoneCodePage } from './components/PhoneCodePage'
export { checkMPin, MPIN_TRIES, MPinPage, useMPinEntry } from './mPin'
export { faultOfCode, leadToOneDevice } from './refusals'
export { AuthenticationService } from './service'
export * from './verification'
