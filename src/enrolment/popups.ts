import type { DocumentSide, IdentityDocument } from '@/platform/identityCheck'

export const questions = {
  EnrolmentCancelConfirmationModal: () => import('./popups/CancelConfirmation'),
  EnrolmentGoBackConfirmationModal: () => import('./popups/GoBackConfirmation'),
  PhotographDocument: () => import('./popups/PhotographDocument'),
  PopupTheFaceNotMatch: () => import('./popups/TheFaceNotMatch'),
  IdentityRefused: () => import('./popups/IdentityRefused'),
}

declare module '@/core/questions' {
  interface Questions {
    EnrolmentCancelConfirmationModal: () => true
    EnrolmentGoBackConfirmationModal: () => true
    PhotographDocument: (input: { document: IdentityDocument; side: DocumentSide; isAgain: boolean }) => true
    PopupTheFaceNotMatch: () => void
    /** The product is for others; the title says for whom. */
    IdentityRefused: (input: { title: string }) => true
  }
}
