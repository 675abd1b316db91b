// Written by scripts/pictures/draw.mjs.
export { default as addedPersonIcon } from './added-person-icon.svg'
export { default as addedPersonDisableIcon } from './added-person-disable-icon.svg'
