export const popups = {
  GiftScreen: () => import('./popups/Gift'),
}

export const questions = {
  PopupReferralProgramGuide: () => import('./popups/ReferralProgramGuide'),
}

declare module '@/core/questions' {
  interface Questions {
    PopupReferralProgramGuide: () => void
  }
}
