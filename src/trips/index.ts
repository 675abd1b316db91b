export { countryName, getNameOfDestinationCountry } from './countries'
export { tripLength } from './dates'
export { travelTypes, tripFields, wayOfTrip } from './fields'
