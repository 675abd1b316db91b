export const popups = {
  PopupAdditionalBenefitWarning: () => import('./popups/PackageMissing'),
}

export const questions = {
  BSSelfEmployeesProtectionValidateMembers: () => import('./popups/EmployeeCount'),
}

declare module '@/core/questions' {
  interface Questions {
    /** How many people of a shop are insured; 0 for none. */
    BSSelfEmployeesProtectionValidateMembers: (input: { employees?: number }) => number
  }
}
