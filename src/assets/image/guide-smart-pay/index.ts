// Written by scripts/pictures/draw.mjs.
export { default as step2SmartPay } from './step-2-smart-pay.svg'
export { default as step3SmartPay } from './step-3-smart-pay.svg'
export { default as step4SmartPay } from './step-4-smart-pay.svg'
