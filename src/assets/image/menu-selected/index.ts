// Written by scripts/pictures/draw.mjs.
export { default as claimsSelected } from './claims-selected.svg'
export { default as menuSelected } from './menu-selected.svg'
export { default as notificationsSelected } from './notifications-selected.svg'
export { default as policiesSelected } from './policies-selected.svg'
