import {
  PopupErrorMessage,
  PopupErrorMessageHotline,
  PopupWarningAccessPermission,
  SomethingWrongAlert,
} from './dialogs/errorPopups'

/** They report failures, that of loading something too: so they are never loaded themselves. */
export const popups = {
  SomethingWrongAlert: { default: SomethingWrongAlert },
  PopupErrorMessage: { default: PopupErrorMessage },
  PopupErrorMessageHotline: { default: PopupErrorMessageHotline },
  PopupWarningAccessPermission: { default: PopupWarningAccessPermission },
}

export const questions = { TakePictureMenuComponent: () => import('./dialogs/TakePictureMenu') }

declare module '@/core/questions' {
  interface Questions {
    TakePictureMenuComponent: () => 'camera' | 'library'
  }
}
