// Written by scripts/pictures/draw.mjs.
export { default as policyClaimBannerImg } from './policy-claim-banner.svg'
export { default as emptyClaimImg } from './empty-claim.svg'
