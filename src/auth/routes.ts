export const screens = {
  LogIn: () => import('./screens/LogIn'),
  LogInOTP: () => import('./screens/LogInOTP'),
  InputPhone: () => import('./screens/InputPhone'),
  SuccessApproveBiometrics: () => import('./screens/SuccessApproveBiometrics'),
}
