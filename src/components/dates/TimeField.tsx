/*
 * Lets a time be chosen in one of two ways. Where the platform offers askTime, that asks and
 * answers by itself; elsewhere a PickerDialog with a Clock opens. The dialog edits a draft, and
 * onChange hears of it only when the choice is completed.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { askTime, Clock, type Time } from '@/platform/clock'

import { DropDownButton, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { PickerDialog } from './PickerDialog'

interface TimeFieldProps extends FieldBinding<Time>, FrameOptions {
  hint: string
}

/**
 * Pads both parts to two digits, so four minutes past seven is "07:04".
 */
const now = (): Time => {
  const date = new Date()
  return [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':')
}

/** A time of day, chosen on a clock. The clock opens on the answer, or on the present time. */
export function TimeField({ value, onChange, hint, isReadOnly, ...frame }: TimeFieldProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)
  /** What the clock shows until the user has completed the choice. */
  const [shown, setShown] = useState(value)

  async function open() {
    Keyboard.dismiss()
    const first = value || now()
    if (askTime) {
      const time = await askTime({ value: first, actionTitle: I18n.COMPLETED, cancelTitle: I18n.close })
      // No time means that nothing was chosen, and the answer stays.
      if (time) onChange(time)
      return
    }
    // Sets the draft anew at each opening, which drops what an earlier, cancelled one left in it.
    setShown(first)
    setOpen(true)
  }
  const close = () => setOpen(false)

  return (
    <InputWrapper {...frame}>
      <DropDownButton
        title={value}
        placeHolder={hint}
        sign="clock"
        disable={isReadOnly}
        isOpen={isOpen}
        onPress={() => void open()}
      />
      <PickerDialog
        visible={isOpen}
        title={frame.label}
        actionTitle={I18n.COMPLETED}
        onChoose={() => {
          close()
          // An untouched clock hands over the time it opened on, even in an empty field.
          onChange(shown)
        }}
        cancelTitle={I18n.close}
        onCancel={close}
        onClose={close}
      >
        <Clock value={shown} onChange={setShown} label={frame.label ?? hint} />
      </PickerDialog>
    </InputWrapper>
  )
}
