// Written by scripts/pictures/draw.mjs.
export { default as shieldIcon } from './shield-icon.svg'
export { default as shieldPlusIcon } from './shield-plus-icon.svg'
export { default as shieldIconImg } from './shield-icon.svg'
