import { CODE_LENGTH } from '../fields/textKinds'

export interface CodeEntry {
  value: string
  onChange: (code: string) => void
  /** Called with the whole code as soon as its last digit is there. */
  onComplete?: (code: string) => void
}

/** Takes in the digits that are typed, pasted or read from a message, and acts at the last one. */
export function useCodeEntry({ value, onChange, onComplete }: CodeEntry) {
  return (digits: string) => {
    // A whole code that still stands could not be judged. Whoever types on begins another.
    const isAnother = value.length === CODE_LENGTH && digits.startsWith(value) && digits !== value
    const code = (isAnother ? digits.slice(CODE_LENGTH) : digits).slice(0, CODE_LENGTH)
    onChange(code)
    if (code.length === CODE_LENGTH && code !== value) onComplete?.(code)
  }
}
