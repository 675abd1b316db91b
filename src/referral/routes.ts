/**
 * The screen's module is imported when this function is called.
 */
export const screens = { ReferralProgramScreen: () => import('./screens/ReferralProgram') }
