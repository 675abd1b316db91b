/**
 * Loads each question only when asked; the keys must match those declared in Questions below.
 */
export const questions = {
  PopupRenewalDiscardWarning: () => import('./popups/BegunByAnother'),
  RenewalDiscardConfirmation: () => import('./popups/StartOver'),
}

declare module '@/core/questions' {
  interface Questions {
    PopupRenewalDiscardWarning: () => true
    RenewalDiscardConfirmation: () => true
  }
}
