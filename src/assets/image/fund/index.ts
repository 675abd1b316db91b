// Written by scripts/pictures/draw.mjs.
export { default as eduIcon } from './edu-icon.svg'
export { default as financialProtectionFundIcon } from './financial-protection-fund-icon.svg'
export { default as fundIncreasesAssetsIcon } from './fund-increases-assets-icon.svg'
export { default as healthInsuranceIcon } from './health-insurance-icon.svg'
export { default as retirementIcon } from './retirement-icon.svg'
export { default as backgroundUVLInfoIcon } from './background-uvl-info-icon.svg'
export { default as moneyBagIcon } from './money-bag-icon.svg'
