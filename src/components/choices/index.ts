export { ChoiceGroup, GenderGroup, type GroupOption } from './ChoiceGroup'
export { ChoiceMark } from './ChoiceMark'
export { CheckItemButton, ChoiceRow } from './ChoiceRow'
export { Consent } from './Consent'
