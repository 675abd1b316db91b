// Written by scripts/pictures/draw.mjs.
export { default as clearIcon } from './clear-icon.svg'
export { default as clearOrangeIcon } from './clear-orange-icon.svg'
