import type { CSSProperties } from 'react'

import { Colors, FontFamilies, fit } from '@/theme'

import type { AskTime, ClockProps } from './types'

export type * from './types'

const look: CSSProperties = {
  alignSelf: 'center',
  padding: fit(8),
  border: 0,
  borderRadius: fit(8),
  color: Colors.Black,
  backgroundColor: Colors.SeashellPeach,
  fontFamily: FontFamilies.MontserratRegular,
  fontSize: fit(28),
}

export const Clock = ({ value, onChange, label }: ClockProps) => (
  <input
    type="time"
    aria-label={label}
    value={value}
    // One that is being typed is empty until it is whole.
    onChange={({ target }) => target.value && onChange(target.value.slice(0, 5))}
    style={look}
  />
)

/** Only where the phone has a dialog for it. */
export const askTime: AskTime | undefined = undefined
