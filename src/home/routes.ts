export const screens = { Home: () => import('./screens/Home') }
