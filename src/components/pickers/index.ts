export type { PickerItem } from './PickerRow'
export { createSearch } from './search'
export { SearchBottomSheet } from './SearchBottomSheet'
export { SelectField } from './SelectField'
