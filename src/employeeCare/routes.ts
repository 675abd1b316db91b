/**
 * Ties the form and its thank-you page to loaders that import them when called.
 */
export const screens = {
  ContactHotLineScreen: () => import('./screens/LeaveContact'),
  SubmitFormCompanySuccess: () => import('./screens/Received'),
}
