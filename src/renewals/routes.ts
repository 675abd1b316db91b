/*
 * Ties the names of the renewal screens to functions that import them on demand, and declares the
 * params some of them take.
 */
import { oneOf } from '@/core/lazily'

/**
 * The outcome pages share one module, so each string here has to be the name of one of its
 * exports.
 */
const outcome = oneOf(() => import('./screens/outcomes'))

export const screens = {
  EligibleRenewalPolicy: outcome('Eligible'),
  GotDiscountRenewalPolicy: outcome('Discount'),
  IneligibleRenewalPolicy: outcome('Ineligible'),
  CannotRenewalPolicy: outcome('NotRenewable'),
  NotArrivedRenewalPolicy: outcome('TooEarly'),
  ExpiredRenewalPolicy: outcome('TooLate'),
  VerifiedIdentityInsuredPersonSuccess: outcome('InsuredVerified'),
  WarningRenewScanNid: outcome('IdentityNeeded'),
  ProductNoLongerAvailableRenew: outcome('ProductGone'),
  SuccessfullyVerifiedYourIdentity: outcome('Verified'),
  NewNIDNotMatchOldNID: outcome('OtherCard'),

  // These modules hold one screen each, as their default export.
  RenewalLotteryPoliciesScreen: () => import('./screens/Lottery'),
  RenewalLotteryCodePoliciesScreen: () => import('./screens/LotteryCodes'),
  RenewalLotteryProgramScreen: () => import('./screens/LotteryRules'),
  RenewalLotteryWinnersAnnouncementScreen: () => import('./screens/LotteryWinners'),
}

declare module '@/core/navigation/params' {
  interface ScreenParams {
    EligibleRenewalPolicy: {
      /** The renewal costs less. */
      isDiscount?: boolean
      /** The insured person becomes the holder. */
      type?: 'PersonInsured' | 'PolicyHolder' | 'Unknown'
    }
    /**
     * Decides whether the page's scan button leads to the discount page or straight on to the
     * renewal.
     */
    WarningRenewScanNid: { isDiscount?: boolean }
    /** What remains to be told before the next stage. */
    VerifiedIdentityInsuredPersonSuccess: { nextPopupScreen?: readonly unknown[] }
    /**
     * Only changes the title: whose identity was verified.
     */
    SuccessfullyVerifiedYourIdentity: { isInsuredMember?: boolean }
  }
}
