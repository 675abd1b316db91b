export const popups = {
  PopupAdditionalBenefitWarning: () => import('./popups/PackageMissing'),
}

export const questions = {
  BSSelfEmployeesProtectionValidateMembers: () => import('./popups/EmployeeCount'),
}

declare module '@/core/questions' {
  interface Questions {
    /** How many people work in the shop. */
    BSSelfEmployeesProtectionValidateMembers: (input: { employees?: number }) => number
  }
}
