export { SearchBottomSheet, type PickerItem } from './SearchBottomSheet'
export { SearchBox } from './SearchBox'
export { SelectField } from './SelectField'
