// Written by scripts/pictures/draw.mjs.
export { default as notificationBellImg } from './notification-bell.svg'
export { default as systemIcon } from './system-icon.svg'
export { default as accountIcon } from './account-icon.svg'
export { default as policyIcon } from './policy-icon.svg'
export { default as claimIcon } from './claim-icon.svg'
