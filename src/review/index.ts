import './rows'

export { tellAs, tellValue } from './facts'
export { moneyOf, NOTHING, type Around } from './formats'
export { AnsweredRows } from './AnsweredRows'
export { PersonCard } from './PersonCard'
export { PictureRow, ReviewRows } from './ReviewRows'
export { addReviewRows, rowsFor, type ReviewRow } from './table'
