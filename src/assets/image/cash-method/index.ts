// Written by scripts/pictures/draw.mjs.
export { default as cashBannerImg } from './cash-banner.svg'
export { default as process1 } from './process-1.svg'
export { default as process2 } from './process-2.svg'
export { default as process3 } from './process-3.svg'
export { default as threeVerticalDots } from './three-vertical-dots.svg'
export { default as shareIcon } from './share-icon.svg'
export { default as copyIcon } from './copy-icon.svg'
export { default as locationIcon } from './location-icon.svg'
