/**
 * Maps the name of each account question to a function that imports its dialog, so a dialog's
 * module is loaded only once it is asked for.
 */
export const questions = {
  LogOutModalComponent: () => import('./popups/LogOut'),
  DeleteAccountAlert: () => import('./popups/DeleteAccount'),
  AccountUpdateCancelAlert: () => import('./popups/CancelUpdate'),
  PopupRemoveDevice: () => import('./popups/RemoveDevice'),
}

declare module '@/core/questions' {
  // Merged into the interface of the core module. The names must match the keys above, and consent
  // is the only answer declared.
  interface Questions {
    LogOutModalComponent: () => true
    DeleteAccountAlert: () => true
    AccountUpdateCancelAlert: () => true
    PopupRemoveDevice: (input: { deviceName: string }) => true
  }
}
