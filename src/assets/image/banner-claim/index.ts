// Written by scripts/pictures/draw.mjs.
export { default as selectClaimMemberBanner } from './select-claim-member-banner.svg'
export { default as claimQuestionsBanner } from './claim-questions-banner.svg'
export { default as uploadDocumentBanner } from './upload-document-banner.svg'
export { default as paymentBanner } from './payment-banner.svg'
export { default as confirmInformationBanner } from './confirm-information-banner.svg'
