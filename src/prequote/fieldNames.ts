/**
 * Adds this folder's field names to the FieldNames interface of '@/forms/names'.
 */
declare module '@/forms/names' {
  interface FieldNames {
    prequote:
      | 'averageMothlyIncome'
      | 'healthRisk'
      | 'make'
      | 'model'
      | 'numberAdults'
      | 'numberChildren'
      | 'seats'
  }
}

/**
 * Keeps the file a module, so the block above extends '@/forms/names' instead of replacing it.
 */
export {}
