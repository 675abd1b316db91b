export const popups = { UnderConstructionAlert: () => import('./popups/UnderConstructionAlert') }
