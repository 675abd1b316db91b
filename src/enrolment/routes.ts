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
  PaymentMethod: stage,

  ChangedPremiumScreen: () => import('./screens/ChangedPremium'),
  ChangeSumAssuredScreen: () => import('./screens/ChangedSum'),
  GuideSelfieScreen: () => import('./screens/GuideSelfie'),
  RequiredAgeScreen: () => import('./screens/RequiredAge'),
  NidScreenNotMatch: () => import('./screens/NidNotMatch'),
}
