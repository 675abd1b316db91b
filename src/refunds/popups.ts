/**
 * Ties each question's name to a dialog that is imported on demand.
 */
export const questions = {
  PopupRefundGuide: () => import('./popups/RefundGuide'),
  PopupConfirmBankRefund: () => import('./popups/ConfirmAccount'),
}

declare module '@/core/questions' {
  interface Questions {
    PopupRefundGuide: () => void
    PopupConfirmBankRefund: () => true
  }
}
