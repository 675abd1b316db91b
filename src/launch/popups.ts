/**
 * Maps each popup's name to a function that imports it when called.
 */
export const popups = {
  MaintenanceScreen: () => import('./popups/Maintenance'),
  PopupDecreeConsent: () => import('./popups/DecreeConsent'),
  ForceUpdateScreen: () => import('./popups/ForceUpdate'),
}
