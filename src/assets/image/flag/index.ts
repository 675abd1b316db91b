// Written by scripts/pictures/draw.mjs.
export { default as enFlagImg } from './en-flag.svg'
export { default as viFlagImg } from './vi-flag.svg'
