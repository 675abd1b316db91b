/**
 * Maps screen names to functions that import their code on demand, and adds their parameters to
 * the shared `ScreenParams` type.
 */
export const screens = {
  InternalWebScreen: () => import('./screens/InternalWebScreen'),
  UnderConstructionScreenComponent: () => import('./screens/UnderConstructionScreen'),
  CommonComponentScreen: () => import('./screens/CommonComponentScreen'),
}

declare module '@/core/navigation/params' {
  // `CommonComponentScreen` has no entry, as it reads no parameters.
  interface ScreenParams {
    InternalWebScreen: { addressUrl: string }
    UnderConstructionScreenComponent: { isBack?: boolean }
  }
}
