export type { PickerItem } from './PickerRow'
export { SearchBottomSheet } from './SearchBottomSheet'
export { SelectField } from './SelectField'
