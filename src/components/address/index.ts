export { noAddress, type Address } from './address'
export { AddressField } from './AddressField'
export { InputAddressCustom } from './InputAddressCustom'
export { addressInWords, hasWards, useUnits } from './units'
