import { useState } from 'react'
import { Keyboard } from 'react-native'

import { formatDay, today, type Day } from '@/core/day'
import { I18n, useLanguage } from '@/i18n'

import { DropDownButton, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { CalendarModal } from './CalendarModal'

interface DateFieldProps extends FieldBinding<Day>, FrameOptions {
  min?: Day
  max?: Day
  hint?: string
  /** Above the calendar, in place of the label, with a sentence below it. */
  title?: string
  about?: string
  actionTitle?: string
  /** The calendar was put away without a choice. */
  onClose?: () => void
}

/** A day, chosen in a calendar. The calendar of an empty field opens on the latest day allowed, or today. */
export function DateField({
  value,
  onChange,
  min,
  max,
  hint = I18n.dd_mm_yyyy,
  title,
  about,
  actionTitle = I18n.OK,
  isReadOnly,
  onClose,
  ...frame
}: DateFieldProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)

  function open() {
    Keyboard.dismiss()
    setOpen(true)
  }
  function choose(day?: Day) {
    setOpen(false)
    if (day) onChange(day)
  }
  function close() {
    setOpen(false)
    onClose?.()
  }

  return (
    <InputWrapper {...frame}>
      <DropDownButton
        title={formatDay(value)}
        placeHolder={hint}
        sign="calendar"
        disable={isReadOnly}
        isOpen={isOpen}
        onPress={open}
      />
      <CalendarModal
        visible={isOpen}
        title={title ?? frame.label}
        about={about}
        value={value || max || today()}
        min={min}
        max={max}
        actionTitle={actionTitle}
        onChoose={choose}
        cancelTitle={I18n.close}
        onCancel={close}
        onClose={close}
      />
    </InputWrapper>
  )
}
