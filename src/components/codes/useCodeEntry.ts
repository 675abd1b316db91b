import { CODE_LENGTH } from '../fields/textKinds'

export interface CodeEntry {
  value: string
  onChange: (code: string) => void
  /** Called with the whole code as soon as its last digit is there. */
  onComplete?: (code: string) => void
}

/** Takes in what is typed, pasted or read from a message, and acts at the last digit. */
export function useCodeEntry({ value, onChange, onComplete }: CodeEntry) {
  return (code: string) => {
    onChange(code)
    if (code.length === CODE_LENGTH && code !== value) onComplete?.(code)
  }
}
