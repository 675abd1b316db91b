// Written by scripts/pictures/draw.mjs.
export { default as removeInsuredIcon } from './remove-insured-icon.svg'
export { default as removePersonIcon } from './remove-person-icon.svg'
export { default as removePersonEnableIcon } from './remove-person-enable-icon.svg'
