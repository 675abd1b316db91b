// Written by scripts/pictures/draw.mjs.
export { default as checkIconImg } from './check-icon.svg'
export { default as checkIconGreenImg } from './check-icon-green.svg'
