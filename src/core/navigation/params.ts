import { useRoute } from '@react-navigation/native'

import type { MenuTabEnum, RouteName } from './screens'

/**
 * What each screen is opened with. A feature adds its own in its `routes.ts`; a screen that nobody has added takes
 * anything.
 */
export interface ScreenParams {}

export type TabName = (typeof MenuTabEnum)[keyof typeof MenuTabEnum]
/** Whatever can be navigated to. */
export type PlaceName = RouteName | TabName

export type RouteParams = Record<string, unknown>
export type ParamsOf<Name extends PlaceName> = Name extends keyof ScreenParams
  ? ScreenParams[Name]
  : RouteParams

/** The last arguments of whatever opens a screen: left out where nothing is needed. */
export type ParamsFor<Name extends PlaceName> =
  Partial<ParamsOf<Name>> extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>]

/** A screen and what it is opened with. */
export type RouteEntry<Name extends PlaceName = PlaceName> = Name extends PlaceName
  ? Partial<ParamsOf<Name>> extends ParamsOf<Name>
    ? { name: Name; params?: ParamsOf<Name> }
    : { name: Name; params: ParamsOf<Name> }
  : never

const none = {}

/** What the screen that asks was opened with: `const { planId } = useParams<'PlanDetail'>()`. */
export const useParams = <Name extends keyof ScreenParams & PlaceName>() =>
  (useRoute().params ?? none) as ScreenParams[Name]
