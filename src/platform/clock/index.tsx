import type { CSSProperties } from 'react'

import type { AskTime, ClockProps } from './types'

export type * from './types'

const look: CSSProperties = {
  alignSelf: 'center',
  border: 0,
  outlineOffset: 4,
  fontFamily: 'inherit',
  fontSize: 32,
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
