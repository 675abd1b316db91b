// Written by scripts/pictures/draw.mjs.
export { default as planDetailBanner } from './plan-detail-banner.svg'
export { default as benefitIconImg } from './benefit-icon.svg'
export { default as infoUpdateNoticeBanner } from './account/info-update-notice-banner.svg'
export { default as phoneNumberUpdateNoticeBanner } from './account/phone-number-update-notice-banner.svg'
export { default as notificationDetailBanner } from './notification-detail-banner.svg'
export { default as signInUpdateMethodBanner } from './account/sign-in-update-method-banner.svg'
export { default as hotlineContactCenterBanner } from './account/hotline-contact-center-banner.svg'
