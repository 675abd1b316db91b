// Written by scripts/pictures/draw.mjs.
export { default as cashToAgentBannerImg } from './cash-to-agent-banner.svg'
export { default as shareCircleIcon } from './share-circle-icon.svg'
export { default as phoneCircleIcon } from './phone-circle-icon.svg'
export { default as clockCircleIcon } from './clock-circle-icon.svg'
