export { ComboboxInputOccupation } from './ComboboxInputOccupation'
