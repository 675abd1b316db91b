/**
 * Loads the popup's module only when its function is called.
 */
export const popups = { WelcomeTavaroCompany: () => import('./popups/WelcomeTavaroCompany') }
