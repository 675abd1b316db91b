import { MenuTabEnum, ScreenEnum, type RouteEntry, type ScreenName, type TabName } from '@/core/navigation'

import { routes, tabPaths } from '../routes'

/** The values that stand in a link. */
export type LinkParams = Record<string, string>

interface Link {
  path: string
  /** What else a link may carry, in its query. Nothing but this reaches the screen. */
  query?: readonly string[]
  /** What a signed-in user sees; without it, the link is none for them. */
  signedIn?: (params: LinkParams) => RouteEntry
  /** What a guest sees; without it, the link waits until somebody has signed in. */
  guest?: (params: LinkParams) => RouteEntry
}

const toTab = (screen: TabName) => (params: LinkParams) => ({
  name: ScreenEnum.Main,
  params: { screen, params },
})
// A path names what its screen needs.
const toScreen = (name: ScreenName) => (params: LinkParams) =>
  ({ name: ScreenEnum[name], params }) as unknown as RouteEntry

const PLAN = 'sub-categories/:subCategoryId/products/:productId/plans/:planId'
// Whoever opens a plan that somebody shared sees it over the home screen they have.
const plan = { signedIn: toTab(MenuTabEnum.Home), guest: toScreen('Home') }

/** Every link that leads into the app, below its own path. */
export const linking: readonly Link[] = [
  { path: `guest/${PLAN}`, ...plan },
  { path: `main/user/${PLAN}`, ...plan },
  { path: 'main', signedIn: () => ({ name: ScreenEnum.Main }) },
  ...Object.entries(tabPaths).map(([tab, path]) => ({
    path: `main/${path}`,
    signedIn: toTab(tab as TabName),
  })),
  { path: 'login', guest: toScreen('LogIn') },
  ...Object.entries(routes).flatMap(([name, { path, query }]) =>
    path ? [{ path, query, signedIn: toScreen(name as ScreenName) }] : [],
  ),
]
