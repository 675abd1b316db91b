export { ComboboxInputOccupation } from './ComboboxInputOccupation'
export { InputJobTitle } from './InputJobTitle'
