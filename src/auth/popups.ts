export const popups = {
  WarningGuest: () => import('./popups/WarningGuest'),
}
