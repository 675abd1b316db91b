export const popups = { LoginEndSessionComponent: () => import('./popups/LoginEndSession') }

export const questions = { WarningGuest: () => import('./popups/WarningGuest') }

declare module '@/core/questions' {
  interface Questions {
    WarningGuest: () => void
  }
}
