export const questions = {
  LogOutModalComponent: () => import('./popups/LogOut'),
  DeleteAccountAlert: () => import('./popups/DeleteAccount'),
  PopupRemoveDevice: () => import('./popups/RemoveDevice'),
}

declare module '@/core/questions' {
  interface Questions {
    LogOutModalComponent: () => true
    DeleteAccountAlert: () => true
    PopupRemoveDevice: (input: { deviceName: string }) => true
  }
}
