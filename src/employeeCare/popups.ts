/**
 * Ties the popup's name to a loader that imports the sheet when called.
 */
export const popups = {
  EmployeesHealthcareContactHotlineBottomSheet: () => import('./GetThisPolicy'),
}
