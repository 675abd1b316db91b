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
