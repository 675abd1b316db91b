// Written by scripts/pictures/draw.mjs.
export { default as removeBeneficiary } from './remove-beneficiary.svg'
export { default as plusCircle } from './plus-circle.svg'
