/*
 * Offers the directions in which a list can be ordered by one key, as rows in a bottom sheet with
 * the current one marked. It holds no state: the key opens the sheet, and a choice or a dismissal
 * is only reported.
 */
import { CustomBottomSheet } from '@/components'
import { PickerRow } from '@/components/pickers/PickerRow'
import { fill, I18n, type TextKey } from '@/i18n'
import { SortStatus, type SortKey } from '@/search'

/**
 * Clear is a status like the others, so taking the order away needs no callback of its own.
 */
const listSelections: readonly { title: TextKey; status: SortStatus }[] = [
  { title: 'byHighest', status: SortStatus.Highest },
  { title: 'lowestFirst', status: SortStatus.Lowest },
  { title: 'clear', status: SortStatus.Clear },
]

interface SelectionSortPopupProps {
  /** What the list is to be ordered by; without it, the sheet is closed. */
  item: SortKey | undefined
  status: SortStatus
  onPressCallback: (status: SortStatus) => void
  onClosePopup: () => void
}

/**
 * A choice doesn't close the sheet; the parent has to clear the key in its callback.
 */
export function SelectionSortPopup({ item, status, onPressCallback, onClosePopup }: SelectionSortPopupProps) {
  return (
    <CustomBottomSheet
      visible={!!item}
      onClose={onClosePopup}
      title={item ? fill(I18n.sortBy, { '{%s%}': I18n[item] }) : ''}
    >
      {listSelections.map((selection) => (
        <PickerRow
          key={selection.status}
          name={I18n[selection.title]}
          isChosen={selection.status === status}
          onPress={() => onPressCallback(selection.status)}
        />
      ))}
    </CustomBottomSheet>
  )
}
