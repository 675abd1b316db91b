import type { Pair } from './comparison/comparisonOf'

export const screens = {
  SearchScreen: () => import('./screens/SearchScreen'),
  ComparatorProducts: () => import('./screens/ComparatorProducts'),
  Wishlist: () => import('./screens/Wishlist'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    /** Stands in the box at first; the user decides whether to search for it. */
    SearchScreen: { keyWord?: string }
    ComparatorProducts: { compareItems: Pair }
  }
}
