import { CommonActions, createNavigationContainerRef, type NavigationState } from '@react-navigation/native'

import type { ParamsFor, ParamsOf, PlaceName, RouteEntry, RouteParams } from './params'

/** The one handle on the app's navigation, for code that stands on no screen. */
export const navigationRef = createNavigationContainerRef<Record<string, RouteParams | undefined>>()

/** Opens a screen, or returns to it where it already lies beneath. */
export function globalNavigate<Name extends PlaceName>(name: Name, ...[params]: ParamsFor<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }))
}

/** Returns to a screen, adding to what it was opened with. */
export function returnWith<Name extends PlaceName>(name: Name, params: Partial<ParamsOf<Name>>) {
  const action = CommonActions.navigate(name, params, { merge: true, pop: true })
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

export function globalGoBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

export function currentRouteName() {
  return navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : ''
}

export function reset(state: NavigationState) {
  if (navigationRef.isReady()) navigationRef.reset(state)
}

/**
 * Replaces the stack that holds the listed screens; the last one is shown, the others lie beneath it. Those that lay
 * there before are found as they were left.
 */
export function resetNavigationToScreen(routes: readonly RouteEntry[]) {
  if (!navigationRef.isReady()) return
  const stack = stackThatHolds(routes)
  if (!stack) return
  const index = routes.length - 1
  const next = routes.map((route, place) => {
    const before = stack.routes[place]
    return place < index && before?.name === route.name ? { ...before, params: route.params } : route
  })
  const action = CommonActions.reset({ index, routes: next })
  navigationRef.dispatch({ ...action, target: stack.key })
}

export function resetNavigation<Name extends PlaceName>(name: Name, ...[params]: ParamsFor<Name>) {
  resetNavigationToScreen([{ name, params } as RouteEntry])
}

interface NavigatorState {
  key?: string
  routeNames?: string[]
  routes: { name: string; state?: NavigatorState }[]
  index?: number
}

// Only the navigators on the screen count: a reset for the other stack changes nothing.
function stackThatHolds(routes: readonly RouteEntry[]) {
  let state = navigationRef.getRootState() as NavigatorState | undefined
  let found: NavigatorState | undefined
  while (state) {
    const names = state.routeNames ?? []
    if (routes.every(({ name }) => names.includes(name))) found = state
    state = state.routes[state.index ?? state.routes.length - 1]?.state
  }
  return found
}
