export const questions = {
  EnrolmentCancelConfirmationModal: () => import('./popups/CancelConfirmation'),
  EnrolmentGoBackConfirmationModal: () => import('./popups/GoBackConfirmation'),
}

declare module '@/core/questions' {
  interface Questions {
    EnrolmentCancelConfirmationModal: () => true
    EnrolmentGoBackConfirmationModal: () => true
  }
}
