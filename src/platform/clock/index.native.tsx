import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { Platform } from 'react-native'

import type { AskTime, ClockProps, Time } from './types'

export type * from './types'

const toDate = (time: Time) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return new Date(2000, 0, 1, hours, minutes)
}
const toTime = (date: Date): Time =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':')

export const Clock = ({ value, onChange, label }: ClockProps) => (
  <DateTimePicker
    mode="time"
    display="spinner"
    // Counts to 24.
    locale="en_GB"
    themeVariant="light"
    accessibilityLabel={label}
    value={toDate(value)}
    onValueChange={(_, date) => onChange(toTime(date))}
  />
)

const askAndroid: AskTime = ({ value, actionTitle, cancelTitle }) =>
  new Promise((answer) => {
    DateTimePickerAndroid.open({
      mode: 'time',
      is24Hour: true,
      value: toDate(value),
      positiveButton: { label: actionTitle },
      negativeButton: { label: cancelTitle },
      onValueChange: (_, date) => answer(toTime(date)),
      onDismiss: () => answer(undefined),
      onError: () => answer(undefined),
    })
  })

/** Only where the phone has a dialog for it. */
export const askTime = Platform.OS === 'android' ? askAndroid : undefined
