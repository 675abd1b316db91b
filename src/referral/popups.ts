import type { Reward } from './codes'

export const questions = {
  PopupReferralProgramGuide: () => import('./popups/ReferralProgramGuide'),
  PopupDiscountReferralProgram: () => import('./popups/DiscountReferralProgram'),
  BotomSheetFilterReferralProgram: () => import('./popups/SortInvitations'),
}

declare module '@/core/questions' {
  interface Questions {
    PopupReferralProgramGuide: () => void
    /** Tells of the reward that comes with the code of the friend of that name. */
    PopupDiscountReferralProgram: (input: { name: string; rewardData: Reward }) => void
    /** What is chosen orders the user's friends from then on. */
    BotomSheetFilterReferralProgram: () => void
  }
}
