// Written by scripts/pictures/draw.mjs.
export { default as fullRenewalLotteryBG } from './full-renewal-lottery-bg.svg'
export { default as renewalLotteryCloseIcon } from './renewal-lottery-close-icon.svg'
export { default as renewalLotteryLogo } from './renewal-lottery-logo.svg'
export { default as tavaro24Slogan } from './tavaro-24-slogan.svg'
export { default as renewalLotteryPrizesInfo } from './renewal-lottery-prizes-info.svg'
export { default as renewalLotteryIllustration } from './renewal-lottery-illustration.svg'
