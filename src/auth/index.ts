export type { MPinChecked, Registered, UserData, UserDevice } from './answers'
export {
  BiometricDialog,
  BiometricSettingSelector,
  BiometricSettingService,
  useBiometricOffer,
} from './biometrics'
export { PhoneCodePage } from './components/PhoneCodePage'
export { PhoneField, usePhoneEntry } from './components/PhoneField'
export { SignInPage } from './components/SignInPage'
export {
  checkMPin,
  ConfirmMPinPage,
  MPIN_TRIES,
  MPinPage,
  NewMPinPage,
  RightMPin,
  useMPinEntry,
} from './mPin'
export { faultOfCode } from './refusals'
export { AuthenticationService } from './service'
export * from './verification'
