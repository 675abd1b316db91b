export const screens = {
  AppIndicatorLoading: () => import('./screens/AppIndicatorLoading'),
  LaunchScreen: () => import('./screens/LaunchScreen'),
  NewTermsConditions: () => import('./screens/NewTermsConditions'),
}
