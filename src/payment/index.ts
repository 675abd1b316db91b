export { startMethod } from './methods'
export { returnFromWallet, showIfPaid } from './money'
export { rateAnd } from './rating'
