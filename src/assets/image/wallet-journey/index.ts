// Written by scripts/pictures/draw.mjs.
export { default as walletJourney1 } from './wallet-journey-1.svg'
export { default as walletJourney2 } from './wallet-journey-2.svg'
export { default as walletJourney3 } from './wallet-journey-3.svg'
