/**
 * Merges the account's field names into the forms' `FieldNames`, for the type checker alone.
 */
declare module '@/forms/names' {
  interface FieldNames {
    account:
      | 'address'
      | 'card'
      | 'currentAddress'
      | 'currentDistrict'
      | 'currentProvince'
      | 'currentWard'
      | 'dateOfBirth'
      | 'dateOfIssue'
      | 'fullName'
      | 'gender'
      | 'jobTitle'
      | 'nationalId'
      | 'occupation'
  }
}

/**
 * Makes this a module, so that the block above extends `@/forms/names` instead of declaring it
 * anew.
 */
export {}
