// Written by scripts/pictures/draw.mjs.
export { default as onboarding1Img } from './onboarding-1.svg'
export { default as onboarding2Img } from './onboarding-2.svg'
export { default as onboarding3Img } from './onboarding-3.svg'
