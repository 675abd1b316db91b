export const popups = { PopupCrackedScreen: () => import('./popups/PayToday') }

export const questions = { CancelProposalConfirmationModal: () => import('./popups/DiscardProposal') }

declare module '@/core/questions' {
  interface Questions {
    CancelProposalConfirmationModal: () => true
  }
}
