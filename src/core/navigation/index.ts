export {
  useParams,
  type ParamsOf,
  type PlaceName,
  type RouteEntry,
  type RouteParams,
  type ScreenParams,
  type TabName,
} from './params'
export {
  navigateToPolicyDetail,
  navigationToKYC,
  navigationToLogIn,
  navigationToOneDevice,
  navigationToRecoverPassword,
  resetAndNavigateAllPolicy,
  resetNavigatorToRefundDetail,
  resetToAllProducts,
  resetToHome,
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
} from './reference'
export { MenuTabEnum, ScreenEnum, type RouteName, type ScreenName } from './screens'
export { useReplace } from './useReplace'
