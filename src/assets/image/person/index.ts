// Written by scripts/pictures/draw.mjs.
export { default as personNonSelectIcon } from './person-non-select-icon.svg'
export { default as personSelectIcon } from './person-select-icon.svg'
