import {
  PopupErrorMessage,
  PopupErrorMessageHotline,
  PopupWarningAccessPermission,
  SomethingWrongAlert,
} from './dialogs/errorPopups'

const atHand =
  <Look>(look: Look) =>
  async () => ({ default: look })

/** They report failures, that of loading something too: so they are never loaded themselves. */
export const popups = {
  SomethingWrongAlert: atHand(SomethingWrongAlert),
  PopupErrorMessage: atHand(PopupErrorMessage),
  PopupErrorMessageHotline: atHand(PopupErrorMessageHotline),
  PopupWarningAccessPermission: atHand(PopupWarningAccessPermission),
}
