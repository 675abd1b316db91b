// Written by scripts/pictures/draw.mjs.
export { default as activeHeartImg } from './active-heart.svg'
export { default as inactiveHeartImg } from './inactive-heart.svg'
