import {
  MenuTabEnum,
  ScreenEnum,
  type RouteEntry,
  type RouteParams,
  type ScreenName,
} from '@/core/navigation'

import { routes, tabPaths } from '../routes'

interface Link {
  path: string
  /** What a signed-in user sees; without it, the link is none for them. */
  signedIn?: (params: RouteParams) => RouteEntry
  /** What a guest sees; without it, the link waits until somebody has signed in. */
  guest?: (params: RouteParams) => RouteEntry
}

const toTab = (screen: string) => (params: RouteParams) => ({
  name: ScreenEnum.Main,
  params: { screen, params },
})
const toScreen = (name: ScreenName) => (params: RouteParams) => ({ name: ScreenEnum[name], params })

const PLAN = 'sub-categories/:ProdutSubCategory/products/:CarrierProductId/plans/:planId'
// Whoever opens a plan that somebody shared sees it over the home screen they have.
const plan = { signedIn: toTab(MenuTabEnum.Home), guest: toScreen('Home') }

/** Every link that leads into the app, below its own path. */
export const linking: readonly Link[] = [
  { path: `guest/${PLAN}`, ...plan },
  { path: `main/user/${PLAN}`, ...plan },
  { path: 'main', signedIn: () => ({ name: ScreenEnum.Main }) },
  ...Object.entries(tabPaths).map(([tab, path]) => ({ path: `main/${path}`, signedIn: toTab(tab) })),
  { path: 'login', guest: toScreen('LogIn') },
  ...Object.entries(routes).flatMap(([name, { path }]) =>
    path ? [{ path, signedIn: toScreen(name as ScreenName) }] : [],
  ),
]
