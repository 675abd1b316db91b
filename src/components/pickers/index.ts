export { SearchBottomSheet, type PickerItem } from './SearchBottomSheet'
export { SelectField } from './SelectField'
