/**
 * Maps names to loaders, so each dialog's module is imported only when its loader is called.
 */
export const popups = { LoginEndSessionComponent: () => import('./popups/LoginEndSession') }

export const questions = {
  WarningGuest: () => import('./popups/WarningGuest'),
  WarningTheLastInputOTP: () => import('./popups/LastCode'),
}

/**
 * Adds to the shared interface by declaration merging; its keys match those of `questions`.
 */
declare module '@/core/questions' {
  interface Questions {
    WarningGuest: () => void
    WarningTheLastInputOTP: () => true
  }
}
