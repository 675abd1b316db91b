// Written by scripts/pictures/draw.mjs.
export { default as bankTransferBG } from './bank-transfer-bg.svg'
export { default as paymentJourney1 } from './payment-journey-1.svg'
export { default as paymentJourney2 } from './payment-journey-2.svg'
