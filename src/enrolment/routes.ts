const stage = () => import('./screens/Stage')

export const screens = {
  PolicyHolder: stage,
  IdentityVerification: stage,
  BeneficiaryInformationScreen: stage,
  BeneficiaryCompensationScreen: stage,
  IdentityBusinessPremisesInformation: stage,
  PropertyInformationScreen: stage,
  VerifyScreenComponent: stage,
  Underwriting: stage,
  CoveredLocationsScreen: stage,
  ReviewRegisterFlow: stage,
  ESignConfirmationScreen: stage,
  PaymentMethod: () => import('./screens/PaymentMethod'),

  ChangedPremiumScreen: () => import('./screens/ChangedPremium'),
  ChangeSumAssuredScreen: () => import('./screens/ChangedSum'),
  GuideSelfieScreen: () => import('./screens/GuideSelfie'),
  RequiredAgeScreen: () => import('./screens/RequiredAge'),
  NidScreenNotMatch: () => import('./screens/NidNotMatch'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    PaymentMethod: {
      /** The way to pay is chosen, and begins. */
      isWaiting?: boolean
      /** Each visit has its own. */
      idScreen?: string
      /** What the e-wallet returned with. */
      billId?: string | null
      data?: string | null
    }
  }
}
