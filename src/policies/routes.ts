import type { PolicyRecord } from './records'

export const screens = {
  AllPolicy: () => import('./screens/AllPolicy'),
  PolicyDetail: () => import('./screens/PolicyDetail'),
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
  }
}
