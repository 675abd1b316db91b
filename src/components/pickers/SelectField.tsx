import { useState, type ReactElement } from 'react'

import { DropDownButton, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import type { PickerItem } from './PickerRow'
import { SearchBottomSheet } from './SearchBottomSheet'

interface SelectFieldProps<Id extends PickerItem['id']>
  extends Omit<FieldBinding<Id>, 'value'>, FrameOptions {
  value: Id | undefined
  /** In the order in which they are shown. */
  options: readonly PickerItem<Id>[]
  /** Shown while nothing is chosen; also the name of a field without a label. */
  hint: string
  /** The picker's heading. */
  title?: string
  /** A short list has no search where nothing is said here. */
  searchHint?: string
  /** Stands below the list. */
  below?: ReactElement
  /** Why there is nothing to choose from. */
  ifEmpty?: string
  /** The list lies open as soon as the field is there. */
  opensAtOnce?: boolean
}

const SEEN_AT_ONCE = 10

/** A field whose value is one of a list, long or short. */
export function SelectField<Id extends PickerItem['id']>({
  value,
  onChange,
  options,
  hint,
  title = hint,
  searchHint = options.length > SEEN_AT_ONCE ? title : undefined,
  below,
  ifEmpty,
  opensAtOnce = false,
  isReadOnly,
  ...frame
}: SelectFieldProps<Id>) {
  const [isOpen, setOpen] = useState(opensAtOnce)
  return (
    <InputWrapper {...frame}>
      <DropDownButton
        title={options.find(({ id }) => id === value)?.name}
        placeHolder={hint}
        disable={isReadOnly}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
      />
      <SearchBottomSheet
        visible={isOpen}
        title={title}
        placeHolderSearch={searchHint}
        data={options}
        currentId={value}
        below={below}
        ifEmpty={ifEmpty}
        select={({ id }) => onChange(id)}
        onClose={() => setOpen(false)}
      />
    </InputWrapper>
  )
}
