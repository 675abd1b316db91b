// Written by scripts/pictures/draw.mjs.
export { default as progressClaimIconShort } from './progress-claim-icon-short.svg'
export { default as progressClaimIconLong } from './progress-claim-icon-long.svg'
export { default as alertClaimIconOrange } from './alert-claim-icon-orange.svg'
export { default as minusCircleIcon } from './minus-circle-icon.svg'
