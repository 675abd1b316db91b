/**
 * Adds this form's field name to the shared FieldNames interface by declaration merging.
 */
declare module '@/forms/names' {
  interface FieldNames {
    employeeCare: 'beneficiaryOption'
  }
}

/**
 * Makes this a module; otherwise the block above would declare '@/forms/names' instead of
 * extending it.
 */
export {}
