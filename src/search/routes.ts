export const screens = {
  SearchScreen: () => import('./screens/SearchScreen'),
}
