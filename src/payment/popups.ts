export const popups = { GiftScreen: () => import('./popups/Gift') }

export const questions = {
  PaymentIsProcessingMomoModal: () => import('./popups/PaymentIsProcessingMomo'),
  EnrolmentCancelConfirmationChangePaymentMethodModal: () => import('./popups/ChangePaymentMethod'),
}

declare module '@/core/questions' {
  interface Questions {
    /** The user is in the e-wallet, or back without its link. */
    PaymentIsProcessingMomoModal: (input: { billId: string }) => undefined
    EnrolmentCancelConfirmationChangePaymentMethodModal: () => true
  }
}
