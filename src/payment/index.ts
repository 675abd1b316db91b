export { returnFromWallet, showIfPaid, startMethod } from './methods'
export { rateAnd } from './rating'
