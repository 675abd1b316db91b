// Written by scripts/pictures/draw.mjs.
export { default as warningIcon } from './warning-icon.svg'
export { default as warningIcon2 } from './warning-icon-2.svg'
