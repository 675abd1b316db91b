import { AuthenticationActions, AuthenticationSelectors, FlowEnum } from '../session'
import { RootStore } from '../state'
import type { ParamsOf, RouteEntry, TabName } from './params'
import { resetNavigationToScreen } from './reference'
import { MenuTabEnum, ScreenEnum } from './screens'

const main = <Tab extends TabName>(screen: Tab, params?: ParamsOf<Tab>): RouteEntry<'Main'> => ({
  name: ScreenEnum.Main,
  params: { screen, ...(params && { params }) },
})

// A link may have left a plan on the home screen; it must not open again on the way back.
const noPlan = { planId: null, productId: null, subCategoryId: null }

/** The home screen that the shown stack has. */
const home = (arrival: ParamsOf<'Home'> = noPlan): RouteEntry =>
  AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())
    ? main(MenuTabEnum.Home, arrival)
    : { name: ScreenEnum.Home, params: arrival }

/** Leaves everything for the home screen. */
export const resetToHome = () => resetNavigationToScreen([home()])

/** Leaves everything for the home screen with all categories open. */
export const resetToAllProducts = () =>
  resetNavigationToScreen([home({ ...noPlan, type: FlowEnum.OpenAllCategory })])

/** Opens the product list of a sub-category, and what is given above it, over the home screen. */
export const resetToProductList = (params: ParamsOf<'SearchExtendedScreen'>, ...above: RouteEntry[]) =>
  resetNavigationToScreen([home(), { name: ScreenEnum.SearchExtendedScreen, params }, ...above])

export const resetAndNavigateAllPolicy = () => resetNavigationToScreen([main(MenuTabEnum.Policy)])

export const navigateToPolicyDetail = (params: ParamsOf<'PolicyDetail'>) =>
  resetNavigationToScreen([main(MenuTabEnum.Policy), { name: ScreenEnum.PolicyDetail, params }])

export const resetNavigatorToRefundDetail = (params: ParamsOf<'RefundDetailScreen'>) =>
  resetNavigationToScreen([
    main(MenuTabEnum.Account),
    { name: ScreenEnum.RefundScreen },
    { name: ScreenEnum.RefundDetailScreen, params },
  ])

export const navigationToKYC = (params: ParamsOf<'AccountUpdateInformation'>) =>
  resetNavigationToScreen([
    main(MenuTabEnum.Account),
    { name: ScreenEnum.ReviewYourInformation },
    { name: ScreenEnum.AccountUpdateNotice, params: { type: 'InformationUpdateNotice' } },
    { name: ScreenEnum.AccountUpdateInformation, params },
  ])

let start: RouteEntry[] | undefined

/** What the next stack begins with in place of its first screen. */
export function takeStart() {
  const routes = start
  start = undefined
  return routes
}

/** Leaves the signed-in screens, if that is where the user is, for the given signed-out ones. The tokens stay. */
function leaveFor(...routes: RouteEntry[]) {
  if (AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())) start = routes
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: false }))
  RootStore.dispatch(AuthenticationActions.updateShowEndSession(false))
  if (!start) resetNavigationToScreen(routes)
}

/** Asks for a new mPIN above the sign-in screen. */
export const navigationToRecoverPassword = (params: ParamsOf<'RecoverPassword'>) =>
  leaveFor({ name: ScreenEnum.LogIn }, { name: ScreenEnum.RecoverPassword, params })

/** For an account that lives on another phone. */
export const navigationToOneDevice = () => leaveFor({ name: ScreenEnum.WarningOneDevice })

/** Back to where everybody begins. */
export const navigationToLogIn = () => leaveFor({ name: ScreenEnum.LogIn })
