// Written by scripts/pictures/draw.mjs.
export { default as oneDeviceOneAccountIcon } from './one-device-one-account-icon.svg'
export { default as oneDeviceOneAccountWarnIcon } from './one-device-one-account-warn-icon.svg'
export { default as cellPhoneMinusIcon } from './cell-phone-minus-icon.svg'
export { default as cellPhoneSymbolIcon } from './cell-phone-symbol-icon.svg'
export { default as orangeCellPhoneIcon } from './orange-cell-phone-icon.svg'
