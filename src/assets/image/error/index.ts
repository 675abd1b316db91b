// Written by scripts/pictures/draw.mjs.
export { default as errIcon } from './err-icon.svg'
