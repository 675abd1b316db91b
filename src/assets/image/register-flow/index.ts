// Written by scripts/pictures/draw.mjs.
export { default as policyHolderBannerImg } from './policy-holder-banner.svg'
export { default as identityVerificationBannerImg } from './identity-verification-banner.svg'
export { default as healthDeclarationBannerImg } from './health-declaration-banner.svg'
export { default as reviewInformationBannerImg } from './review-information-banner.svg'
export { default as paymentHolderBannerImg } from './payment-holder-banner.svg'
export { default as coveredLocationsBannerImg } from './covered-locations-banner.svg'
export { default as propertyInformationImg } from './property-information.svg'
