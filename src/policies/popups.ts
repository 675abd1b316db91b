/*
 * Ties the names of popups and questions to functions that import their dialogs, so a dialog's
 * module is loaded only when asked for. The declaration below adds, for each question, the input
 * it takes and the answer it gives. The dialogs type their props by these names, so a name must be
 * changed in both places and in its dialog.
 */
import type { PolicyCardRecord } from './cards'

export const popups = { PopupCrackedScreen: () => import('./popups/PayToday') }

export const questions = {
  CancelProposalConfirmationModal: () => import('./popups/DiscardProposal'),
  PopupWarningCancellationPolicy: () => import('./popups/CancelWarning'),
  PopupConfirmationCancellationPolicy: () => import('./popups/CancelByPhone'),
  PopupConfirmationClaimCrackedScreen: () => import('./popups/ClaimForScreen'),
  CallSupportBottomSheet: () => import('./popups/CallSupport'),
  InternalWebModal: () => import('./popups/WebPage'),
  DetailWalletModal: () => import('./popups/WalletCard'),
}

declare module '@/core/questions' {
  interface Questions {
    CancelProposalConfirmationModal: () => true
    PopupWarningCancellationPolicy: () => true
    /** Whether the user calls the hotline, which alone can cancel. */
    PopupConfirmationCancellationPolicy: () => true
    /**
     * Going back is no third answer: the dialog calls onClose for it.
     */
    PopupConfirmationClaimCrackedScreen: () => 'claim' | 'call'
    CallSupportBottomSheet: (input: { title: string; numbers: { name: string; number: string }[] }) => void
    InternalWebModal: (input: { title: string; addressUrl?: string }) => void
    /** Whoever comes from a policy goes back to one. */
    DetailWalletModal: (input: {
      cards: readonly PolicyCardRecord[]
      index: number
      isFromPolicy: boolean
    }) => void
  }
}
