declare module '@/forms/names' {
  interface FieldNames {
    prequote: 'averageMothlyIncome' | 'healthRisk' | 'make' | 'numberAdults' | 'numberChildren' | 'seats'
  }
}

export {}
