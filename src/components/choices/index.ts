export { ChoiceGroup, GenderGroup, RadioButtonFilterGroup } from './ChoiceGroup'
export { ChoiceMark } from './ChoiceMark'
export { CheckItemButton, ChoiceRow, RadioButton, type ChoiceItem } from './ChoiceRow'
export { Consent } from './Consent'
