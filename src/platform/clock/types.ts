/** A time of day, as "HH:mm". */
export type Time = string

export interface ClockProps {
  value: Time
  onChange: (time: Time) => void
  /** Read out for the clock. */
  label?: string
}

interface TimeQuestion {
  value: Time
  actionTitle: string
  cancelTitle: string
}

/** Asks in a dialog of the phone's own; without an answer, it was put away. */
export type AskTime = (question: TimeQuestion) => Promise<Time | undefined>
