import * as AppIndicatorLoading from './screens/AppIndicatorLoading'

export const screens = {
  AppIndicatorLoading,
  LaunchScreen: () => import('./screens/LaunchScreen'),
  NewTermsConditions: () => import('./screens/NewTermsConditions'),
}
