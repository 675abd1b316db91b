export { noAddress, type Address } from './address'
export { AddressField } from './AddressField'
export { addressInWords, hasWards, useUnits, withoutLostUnits } from './units'
