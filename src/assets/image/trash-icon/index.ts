// Written by scripts/pictures/draw.mjs.
export { default as trashIcon } from './trash-icon.svg'
export { default as trashBlackIcon } from './trash-black-icon.svg'
