// Written by scripts/pictures/draw.mjs.
export { default as alertOctagonIcon } from './alert-octagon-icon.svg'
export { default as alertOctagonRedIcon } from './alert-octagon-red-icon.svg'
export { default as alertOctagonGrayIcon } from './alert-octagon-gray-icon.svg'
