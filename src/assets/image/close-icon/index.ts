// Written by scripts/pictures/draw.mjs.
export { default as closeOrangeImg } from './close-orange.svg'
export { default as blackCloseImg } from './black-close.svg'
export { default as closeCircleOrangeImg } from './close-circle-orange.svg'
