import { useState } from 'react'

import { DropDownButton, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'

import { SearchBottomSheet, type PickerItem } from './SearchBottomSheet'

interface SelectFieldProps<Item extends PickerItem>
  extends FieldBinding<Item['id'] | undefined>, FrameOptions {
  /** In the order in which they are shown. */
  options: readonly Item[]
  /** Shown while nothing is chosen; also the name of a field without a label. */
  hint: string
  /** The picker's heading. */
  title?: string
  searchHint?: string
}

/** A field whose value is one of a list, long or short. */
export function SelectField<Item extends PickerItem>({
  value,
  onChange,
  options,
  hint,
  title = hint,
  searchHint = title,
  isReadOnly,
  ...frame
}: SelectFieldProps<Item>) {
  const [isOpen, setOpen] = useState(false)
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
        select={({ id }) => onChange(id)}
        onClose={() => setOpen(false)}
      />
    </InputWrapper>
  )
}
