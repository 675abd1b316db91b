import type { TabName } from '@/core/navigation'
import type { Flow } from '@/core/session'

import * as Welcome from './welcome/Welcome'

export const screens = {
  Main: () => import('./main/Main'),
  Welcome,
  WelcomeDravikUserScreenComponent: () => import('./welcome/WelcomeMovedOver'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    Main: {
      /** How the user has just come in. */
      type?: Flow
      /** The tab to open, and what it is opened with. */
      screen?: TabName
      params?: object
    }
  }
}
