export { returnFromWallet, startMethod } from './methods'
export { rateAnd } from './rating'
