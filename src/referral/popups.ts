export const popups = {
  GiftScreen: () => import('./popups/Gift'),
  PopupDiscountReferralProgram: () => import('./popups/DiscountReferralProgram'),
}

export const questions = {
  PopupReferralProgramGuide: () => import('./popups/ReferralProgramGuide'),
}

declare module '@/core/questions' {
  interface Questions {
    PopupReferralProgramGuide: () => void
  }
}
