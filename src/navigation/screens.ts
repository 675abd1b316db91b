export const screens = {
  Main: () => import('./main/Main'),
  Welcome: () => import('./welcome/Welcome'),
  WelcomeDravikUserScreenComponent: () => import('./welcome/WelcomeMovedOver'),
}
