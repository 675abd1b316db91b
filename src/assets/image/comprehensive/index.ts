// Written by scripts/pictures/draw.mjs.
export { default as effectiveDateLogo } from './effective-date-logo.svg'
export { default as premiumChangedLogo } from './premium-changed-logo.svg'
