import { useState } from 'react'

import type { Day } from '@/core/day'

import { Calendar } from './Calendar'
import { PickerDialog, type PickerDialogProps } from './PickerDialog'

interface CalendarModalProps extends PickerDialogProps {
  /** What is chosen until the user chooses. */
  value?: Day
  min?: Day
  max?: Day
  /** Given nothing when no day is chosen. */
  onChoose: (day?: Day) => void
}

/** Asks for a day. The choice stays while the owner keeps the modal, so that it can be looked at again. */
export function CalendarModal({ value, min, max, onChoose, ...dialog }: CalendarModalProps) {
  const [chosen, setChosen] = useState(value)
  const [given, setGiven] = useState(value)
  if (value !== given) {
    setGiven(value)
    setChosen(value)
  }
  return (
    <PickerDialog {...dialog} onChoose={() => onChoose(chosen)}>
      <Calendar value={chosen} onChange={setChosen} min={min} max={max} />
    </PickerDialog>
  )
}
