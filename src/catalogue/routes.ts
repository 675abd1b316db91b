export const screens = {
  SearchExtendedScreen: () => import('./screens/SearchResultExtended'),
}
