export { countryName, getNameOfDestinationCountry } from './countries'
export { tripDayError, tripLength } from './dates'
export { DestinationField } from './DestinationField'
export { travelTypes, tripFields, wayOfTrip } from './fields'
