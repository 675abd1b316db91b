// Written by scripts/pictures/draw.mjs.
export { default as insuranceBenefitImg } from './insurance-benefit.svg'
export { default as financialBenefit } from './financial-benefit.svg'
