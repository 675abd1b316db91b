// Written by scripts/pictures/draw.mjs.
export { default as step2Payoo } from './step-2-payoo.svg'
export { default as step3Payoo } from './step-3-payoo.svg'
export { default as step4Payoo } from './step-4-payoo.svg'
