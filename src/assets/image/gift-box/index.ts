// Written by scripts/pictures/draw.mjs.
export { default as giftBoxImg } from './gift-box.svg'
export { default as giftBoxSmallImg } from './gift-box-small.svg'
export { default as giftBoxSuccessImg } from '../gift-box-success/gift-box-success.svg'
export { default as expiredIcon } from '../expired-icon/expired-icon.svg'
export { default as groupCardIcon } from '../group-card-icon/group-card-icon.svg'
