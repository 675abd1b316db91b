// Written by scripts/pictures/draw.mjs.
export { default as maintanceImg } from '../maintance/maintance.svg'
export { default as underConstructionIcon } from '../under-construction-icon/under-construction-icon.svg'
export { default as forceUpdateLogo } from '../force-update-logo/force-update-logo.svg'
export { default as decreeConsentLogo } from '../decree-consent-logo/decree-consent-logo.svg'
export { default as checkList } from '../check-list/check-list.svg'
export { default as orangeQuestionMarkIcon } from '../orange-question-mark-icon/orange-question-mark-icon.svg'
export { default as giftFreeIcon } from '../gift-free-icon/gift-free-icon.svg'
