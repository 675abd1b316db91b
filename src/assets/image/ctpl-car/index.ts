// Written by scripts/pictures/draw.mjs.
export { default as carCtplImage } from './car-ctpl.svg'
