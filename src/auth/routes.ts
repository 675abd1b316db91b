/*
 * Ties the names of the sign-in screens to their modules and to the parameters they take. The map
 * works at run time, while the declaration below it only informs the type checker, so a new screen
 * with parameters needs an entry in both.
 */
import type { BiometricKind } from '@/platform/biometrics'

import type { ConsentGiven, PhoneCodeParams, PolicyOwnerParams, RecoveryParams } from './params'
import type { RegistrationParams } from './registration'
import type { SocialOrigin } from './social'

/**
 * Each entry is a function, so a screen's module is loaded when the function is called and not
 * together with this map.
 */
export const screens = {
  LogIn: () => import('./screens/LogIn'),
  LogInOTP: () => import('./screens/LogInOTP'),
  InputPhone: () => import('./screens/InputPhone'),
  LogInMPin: () => import('./screens/LogInMPin'),
  BasicInfo: () => import('./screens/BasicInfo'),
  VerifyOneNidOnePhoneScreen: () => import('./screens/VerifyOneNidOnePhone'),
  CreatePassword: () => import('./screens/CreatePassword'),
  ConfirmPassword: () => import('./screens/ConfirmPassword'),
  RecoverPassword: () => import('./screens/RecoverPassword'),
  RecoverPasswordSuccess: () => import('./screens/RecoverPasswordSuccess'),
  SuccessApproveBiometrics: () => import('./screens/SuccessApproveBiometrics'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    LogIn: ConsentGiven
    LogInOTP: PhoneCodeParams
    InputPhone: SocialOrigin & ConsentGiven
    LogInMPin: { mpinCounter?: number; phoneNumber: string }
    BasicInfo: RegistrationParams
    VerifyOneNidOnePhoneScreen: PolicyOwnerParams
    /**
     * Recovery and registration share the two mPIN screens. ConfirmPassword tells them apart by
     * whether the parameters have a "type".
     */
    CreatePassword: RecoveryParams | RegistrationParams
    ConfirmPassword: RecoveryParams | RegistrationParams
    RecoverPassword: { currentPhone?: string }
    SuccessApproveBiometrics: { methodLogin?: BiometricKind }
  }
}
