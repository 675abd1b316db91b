// Written by scripts/pictures/draw.mjs.
export { default as receiveCash } from './receive-cash.svg'
export { default as receiveBanking } from './receive-banking.svg'
