// Written by scripts/pictures/draw.mjs.
export { default as claims } from './claims.svg'
export { default as menu } from './menu.svg'
export { default as notifications } from './notifications.svg'
export { default as policies } from './policies.svg'
