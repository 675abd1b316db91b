/*
 * Lists the launch screens for navigation and declares their params. The start-up screen is
 * imported at once, the others when their functions are called.
 */
import type { PlaceName } from '@/core/navigation'

import * as AppIndicatorLoading from './screens/AppIndicatorLoading'

export const screens = {
  AppIndicatorLoading,
  LaunchScreen: () => import('./screens/LaunchScreen'),
  NewTermsConditions: () => import('./screens/NewTermsConditions'),
}

/**
 * Merges into the shared ScreenParams, which is how useParams knows these types.
 */
declare module '@/core/navigation/params' {
  interface ScreenParams {
    AppIndicatorLoading: { url?: string; key?: string }
    /** `screen` is where the agreement is asked for. */
    NewTermsConditions: { screen?: PlaceName; showAgreeButton?: boolean }
  }
}
