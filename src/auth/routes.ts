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
