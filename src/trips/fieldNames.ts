/**
 * Adds the group `trips` to the field names that the forms' types know.
 */
declare module '@/forms/names' {
  interface FieldNames {
    trips: 'arrivalDate' | 'departureDate' | 'destinationCountrys' | 'returnOrOneWay' | 'travelType'
  }
}

/**
 * Makes this a module, so that the block above extends '@/forms/names' instead of declaring it
 * from nothing.
 */
export {}
