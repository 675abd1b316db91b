import {
  globalNavigate,
  MenuTabEnum,
  ScreenEnum,
  type RouteParams,
  type ScreenName,
  type TabName,
} from '@/core/navigation'
import { steps } from '@/core/steps'

import { routes, tabPaths } from '../routes'

/** The values that stand in a link. */
export type LinkParams = Record<string, string>

export interface Link {
  path: string
  /** What else a link may carry, in its query. Nothing but this counts. */
  query?: readonly string[]
  /** Where it leads a signed-in user; without it, the link is none for them. */
  signedIn?: (params: LinkParams) => void
  /** Where it leads a guest; without it, the link waits until a user has signed in. */
  guest?: (params: LinkParams) => void
  /** Leads to what everybody may see, and waits for whoever comes next. */
  isForAll?: boolean
}

const toTab = (screen: TabName) => (params: LinkParams) =>
  globalNavigate(ScreenEnum.Main, { screen, params } as RouteParams)
// A path names what its screen needs.
const toScreen = (name: ScreenName) => (params: LinkParams) =>
  globalNavigate(ScreenEnum[name], params as RouteParams)

const PLAN = 'sub-categories/:subCategoryId/products/:productId/plans/:planId'
// A user who opens a shared plan sees it over the home screen they have.
const plan = { signedIn: toTab(MenuTabEnum.Home), guest: toScreen('Home'), isForAll: true }

/** Every link that leads into the app, below its own path. */
export const linking: readonly Link[] = [
  { path: `guest/${PLAN}`, ...plan },
  { path: `main/user/${PLAN}`, ...plan },
  { path: 'main', signedIn: () => globalNavigate(ScreenEnum.Main) },
  ...Object.entries(tabPaths).map(([tab, path]) => ({
    path: `main/${path}`,
    signedIn: toTab(tab as TabName),
  })),
  {
    path: 'payment-momo/:time/:billId',
    query: ['data'],
    signedIn: ({ billId = '', data = '' }) => void steps.returnFromWallet(billId, data),
  },
  { path: 'login', guest: toScreen('LogIn') },
  ...Object.entries(routes).flatMap(([name, { path, stacks }]) =>
    path ? [{ path, signedIn: toScreen(name as ScreenName), isForAll: stacks.includes('signedOut') }] : [],
  ),
]
