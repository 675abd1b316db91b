// Written by scripts/pictures/draw.mjs.
export { default as flagImg } from './flag.svg'
export { default as moneySmall } from './money-small.svg'
export { default as moneyBig } from './money-big.svg'
export { default as piggieOrMoneyBig } from './piggie-or-money-big.svg'
export { default as piggieOrMoneyNormal } from './piggie-or-money-normal.svg'
export { default as piggieOrMoney } from './piggie-or-money.svg'
export { default as timeline } from './timeline.svg'
export { default as timelineNone } from './timeline-none.svg'
