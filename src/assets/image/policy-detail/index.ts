// Written by scripts/pictures/draw.mjs.
export { default as policyDetailIconImg } from './policy-detail-icon.svg'
export { default as claimGuideLineIconImg } from './claim-guide-line-icon.svg'
