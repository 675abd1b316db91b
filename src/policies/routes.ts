import type { PolicyRecord } from './records'

export const screens = {
  AllPolicy: () => import('./screens/AllPolicy'),
  PolicyDetail: () => import('./screens/PolicyDetail'),
  WelcomeToWallet: () => import('./screens/WelcomeToWallet'),
  HomeWallet: () => import('./screens/HomeWallet'),
}

interface ListParams {
  /** A value of `PolicyStageEnum`. */
  stage?: string
  /** The insurer's number of a policy that opens as soon as it is in the list. */
  policyNumber?: string
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    AllPolicy: ListParams
    policyMenu: ListParams
    PolicyDetail: { policy: PolicyRecord }
    /** The insurer's number of a policy whose card opens at once; links know it by this name. */
    HomeWallet: { productId?: string }
  }
}
