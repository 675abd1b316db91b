/**
 * Imports the filter screen's module only when this function is called.
 */
export const popups = { FilterScreenComponent: () => import('./filter/FilterScreen') }
