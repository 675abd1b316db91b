// Written by scripts/pictures/draw.mjs.
export { default as backgroundHoverIcon } from './background-hover-icon.svg'
export { default as backgroundHoverLeftIcon } from './background-hover-left-icon.svg'
export { default as backgroundHoverRightIcon } from './background-hover-right-icon.svg'
