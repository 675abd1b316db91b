// Written by scripts/pictures/draw.mjs.
export { default as step1Momo } from './step-1.svg'
export { default as step1MomoVi } from './step-1-vi.svg'
export { default as step2Momo } from './step-2-momo.svg'
export { default as step3Momo } from './step-3-momo.svg'
export { default as step2Option2Momo } from './step-2-option-2-momo.svg'
export { default as step3Option2Momo } from './step-3-option-2-momo.svg'
export { default as step4Option2Momo } from './step-4-option-2-momo.svg'
export { default as step5Option2Momo } from './step-5-option-2-momo.svg'
