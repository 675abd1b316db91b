// Written by scripts/pictures/draw.mjs.
export { default as fbIconImg } from './fb-icon.svg'
export { default as ggIconImg } from './gg-icon.svg'
