// Written by scripts/pictures/draw.mjs.
export { default as selfieImg } from './selfie.svg'
export { default as faceNotMatch } from './face-not-match.svg'
export { default as notEligible } from './not-eligible.svg'
