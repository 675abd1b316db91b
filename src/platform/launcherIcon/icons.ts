/** The icon with which the app is installed. */
export const FIRST_ICON = 'plain'
/** For the weeks around the New Year. */
export const NEW_YEAR_ICON = 'tet'
