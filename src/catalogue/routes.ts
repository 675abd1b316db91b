import type { PlanReference } from '@/plan'

export const screens = {
  SearchExtendedScreen: () => import('./screens/SearchResultExtended'),
}

interface ProductListParams extends PlanReference {
  subCategoryId?: string
  /** The product that the user comes from. */
  productId?: string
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
