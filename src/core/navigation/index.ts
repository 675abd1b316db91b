export {
  navigateToPolicyDetail,
  navigationToKYC,
  navigationToNotificationTab,
  navigationToLogIn,
  navigationToOneDevice,
  navigationToRecoverPassword,
  resetAndNavigateAllPolicy,
  resetAndNavigateToPlanDetail,
  resetLoginNavigation,
  resetNavigatorToRefundDetail,
  resetToProductList,
  takeStart,
} from './places'
export type { PopupProps } from './popups'
export {
  currentRouteName,
  globalGoBack,
  globalNavigate,
  navigationRef,
  reset,
  resetNavigation,
  resetNavigationToScreen,
  returnWith,
  type RouteEntry,
  type RouteParams,
} from './reference'
export { MenuTabEnum, ScreenEnum, type RouteName, type ScreenName } from './screens'
export { useReplace } from './useReplace'
