import * as Welcome from './welcome/Welcome'

export const screens = {
  Main: () => import('./main/Main'),
  Welcome,
  WelcomeDravikUserScreenComponent: () => import('./welcome/WelcomeMovedOver'),
}
