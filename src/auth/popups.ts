export const popups = {
  WarningGuest: () => import('./popups/WarningGuest'),
  LoginEndSessionComponent: () => import('./popups/LoginEndSession'),
}
