import type { Flow } from '@/core/session'

export const screens = { Home: () => import('./screens/Home') }

/** The plan of a link, whose values are null once they were used; or a new way to begin. */
interface HomeParams {
  planId?: string | null
  productId?: string | null
  subCategoryId?: string | null
  type?: Flow | ''
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    Home: HomeParams
    homeMenu: HomeParams
  }
}
