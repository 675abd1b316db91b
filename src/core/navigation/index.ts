import { CommonActions, createNavigationContainerRef } from '@react-navigation/native'

export type { PopupProps } from './popups'
export { MenuTabEnum, ScreenEnum, type RouteName, type ScreenName } from './screens'

export type RouteParams = Record<string, unknown>
export interface RouteEntry {
  name: string
  params?: RouteParams
}

/** The one handle on the app's navigation, for code that stands on no screen. */
export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>()

export function globalNavigate(name: string, params?: RouteParams) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate({ name, params }))
}

export function globalGoBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Replaces the stack that holds the listed screens; the last one is shown, the others lie beneath it. */
export function resetNavigationToScreen(routes: RouteEntry[]) {
  if (!navigationRef.isReady()) return
  const target = stackThatHolds(routes)
  if (target) {
    navigationRef.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target })
  }
}

export function resetNavigation(name: string, params?: RouteParams) {
  resetNavigationToScreen([{ name, params }])
}

export function currentRouteName() {
  return navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : ''
}

interface NavigatorState {
  key?: string
  routeNames?: string[]
  routes: { state?: NavigatorState }[]
  index?: number
}

// Only the navigators on the screen count: a reset for the other stack changes nothing.
function stackThatHolds(routes: RouteEntry[]): string | undefined {
  let state = navigationRef.getRootState() as NavigatorState | undefined
  let found: string | undefined
  while (state) {
    const names = state.routeNames ?? []
    if (routes.every(({ name }) => names.includes(name))) found = state.key
    state = state.routes[state.index ?? state.routes.length - 1]?.state
  }
  return found
}
