/*
 * Maps the names of the enrolment screens to functions that load them, and adds the parameters
 * some of them take to the app's navigation types. Nothing is imported until a loader is called,
 * so listing a screen here does not load its code. Many names lead to the same stage module, while
 * the refusals and limits at the end are picked by export name out of one shared module.
 */
import { oneOf } from '@/core/lazily'
import type { PolicyMember } from '@/policies'

/**
 * One loader for all the names that show a stage; the module itself is not told here which name it
 * was opened by.
 */
const stage = () => import('./screens/Stage')
const outcome = oneOf(() => import('./outcomes/pages'))

/**
 * The keys are the names that navigation uses and the ones ScreenParams is keyed by below, so a
 * renamed key must be renamed in both places.
 */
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
  // Renders the same stage as the names above, but has a module of its own because it may also
  // begin a payment on arrival.
  PaymentMethod: () => import('./screens/PaymentMethod'),

  RemoveInsuredMemberScreen: () => import('./screens/RemoveMembersSample'),
  ExactPremiumScreen: () => import('./screens/ExactPremium'),
  EffectiveDateScreen: () => import('./screens/EffectiveDate'),
  ChubbConsentTermsScreen: () => import('./screens/InsurerConsent'),
  IllustrationAndApplicationFormScreen: () => import('./screens/IllustrationAndForm'),
  ConfirmationHospitalJourney: () => import('./screens/HospitalList'),

  ReviewGroupMemberInfoScreen: () => import('./members/MembersPage'),
  RenderMemberListTravelScreen: () => import('./members/JourneyMembers'),
  MemberListTravelPoliciesScreen: () => import('./members/PolicyMembers'),

  ChangedPremiumScreen: () => import('./screens/ChangedPremium'),
  ChangeSumAssuredScreen: () => import('./screens/ChangedSum'),
  PhoneIMEIGuideCaptureScreen: () => import('./property/ImeiGuide'),
  PhoneInvoiceGuideCaptureScreen: () => import('./property/InvoiceGuide'),
  RetakePhotoFailedScreen: () => import('./appraisal/RetakePhotos'),
  PropertyInformationIsVerified: () => import('./appraisal/Verified'),
  ChangePremiumPDCarScreen: () => import('./appraisal/ChangedPremium'),
  GuideSelfieScreen: () => import('./screens/GuideSelfie'),
  RequiredAgeScreen: () => import('./screens/RequiredAge'),
  NidScreenNotMatch: () => import('./screens/NidNotMatch'),

  OutOfRangeAgeScreen: outcome('OutOfRangeAge'),
  NotEligibleScreen: outcome('NotEligible'),
  PurchaseProductRelativesEligibleScreen: outcome('RelativesNotEligible'),
  PurchaseLimitWarning: outcome('PurchaseLimit'),
  BeneficiaryReachedPurchaseLimitScreen: outcome('BeneficiaryLimit'),
  AlreadyOwnTravelInsuranceProductThisTimeScreen: outcome('TripInsured'),
  EligibleMotorBikeInfo: outcome('MotorbikeNotEligible'),
  IneligibleUnderwriting: outcome('HealthNotEligible'),
}

/**
 * Augments the interface of that module instead of replacing it. This works only while the path
 * matches the real module and this file stays a module with imports or exports.
 */
declare module '@/core/navigation/params' {
  interface ScreenParams {
    /** The box that was ticked. */
    ConfirmationHospitalJourney: { fieldId: string }
    MemberListTravelPoliciesScreen: {
      /** A value of `TravelTypeEnum`; where everybody is told in one list, that of a group. */
      travelPolicyType?: string
      /**
       * The one required parameter here: whoever opens the screen has to hand over the members,
       * whereas the type of travel and the product may be left out.
       */
      insuredTravelMembers: readonly PolicyMember[]
      productId?: string
    }
    /** What was refused, and which application. */
    /** The backend's reason. */
    PurchaseProductRelativesEligibleScreen: { errorType?: string }
    PurchaseLimitWarning: { errorType?: string }
    AlreadyOwnTravelInsuranceProductThisTimeScreen: { urlRequest?: string }
  }
}

/**
 * Merged by TypeScript with the block above into one interface; a screen declared in both would
 * need identical types.
 */
declare module '@/core/navigation/params' {
  interface ScreenParams {
    PaymentMethod: {
      /** The way to pay is chosen, and begins. */
      isWaiting?: boolean
      /** Each visit has its own. */
      idScreen?: string
    }
  }
}
