import type { AccountFlow } from './flows'

type Outcomes = typeof import('./outcomes')
const outcome = (name: keyof Outcomes) => async () => ({ default: (await import('./outcomes'))[name] })

export const screens = {
  AccountSetting: () => import('./screens/Menu'),

  AccountUpdateNotice: () => import('./screens/UpdateNotice'),

  AccountUpdateSignInMethod: () => import('./screens/SignInMethod'),
  AccountCheckCurrentMPin: () => import('./screens/CheckCurrentMPin'),
  AccountUpdateNewMPin: () => import('./screens/NewMPin'),
  AccountUpdateConfirmMPin: () => import('./screens/ConfirmMPin'),
  AccountUpdateMPinSuccessful: outcome('MPinChanged'),

  AccountUpdateChangePhoneNumber: () => import('./screens/NewPhoneNumber'),
  AccountVerifyOTPPhoneNumber: () => import('./screens/NewPhoneCode'),
  AccountUpdatePhoneNumberSuccessful: outcome('PhoneNumberChanged'),
  UpdateProfileFailueScreen: outcome('UpdateRefused'),

  DeviceManagementScreen: () => import('./screens/DeviceManagement'),
  WarningOneDevice: () => import('./screens/WarningOneDevice'),
  DeleteAccountVerifyOTPPhoneNumber: () => import('./screens/DeletionCode'),
  LanguageSetting: () => import('./screens/LanguageSetting'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    AccountUpdateNotice: { type: AccountFlow }
    AccountCheckCurrentMPin: { type: AccountFlow }
    /** As it was typed. */
    AccountVerifyOTPPhoneNumber: { phoneNumber: string }
    /** The backend's reason. */
    UpdateProfileFailueScreen: { errorCode?: string }
  }
}
