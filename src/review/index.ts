import './rows'

export { tellValue } from './facts'
export { moneyOf, NOTHING } from './formats'
export { AnsweredRows } from './AnsweredRows'
export { PersonCard } from './PersonCard'
export { ReviewRows } from './ReviewRows'
export { addReviewRows, rowsFor, type ReviewRow } from './table'
