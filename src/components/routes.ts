export const screens = {
  InternalWebScreen: () => import('./screens/InternalWebScreen'),
  UnderConstructionScreenComponent: () => import('./screens/UnderConstructionScreen'),
  CommonComponentScreen: () => import('./screens/CommonComponentScreen'),
}
