import type { ClaimMember } from '@/core/steps'

const step = () => import('./screens/Step')

export const screens = {
  DontHaveProductWarnignScreen: () => import('./screens/NoPolicy'),
  ProvideInformationConsent: () => import('./screens/ForSomebodyElse'),
  ClaimQuestionStep1InitiateScreen: () => import('./screens/ClaimType'),
  AccidentInformationsScreen: step,
  ClaimQuestionStep1Screen: step,
  UploadDocumentClaimScreen: step,
  PaymentClaimScreen: step,
  ReviewInformationClaimScreen: step,
  ConfirmInformationClaimScreen: step,
}

interface Policy {
  policyId: number | string
  productId?: string
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    SelectClaimMemberScreen: Policy & {
      listInsuredPersonal: readonly ClaimMember[]
      /** Chosen beforehand. */
      memberIdSelected?: number | string
    }
    ClaimQuestionStep1InitiateScreen: Policy & {
      memberInsuredId: number | string
      /** All who are insured. */
      members?: readonly ClaimMember[]
    }
  }
}
