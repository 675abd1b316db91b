import type { PlanReference } from '@/core/plans'

export const screens = {
  SearchExtendedScreen: () => import('./screens/SearchResultExtended'),
}

/** With a plan, its page opens above the list. */
interface ProductListParams extends PlanReference {
  /** The user begins anew: earlier answers and their prices don't count. */
  isBrowsing?: boolean
  /** The answers are there already. */
  isForceHiddenBottomSheet?: boolean
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    SearchExtendedScreen: ProductListParams
  }
}
