import { useRef, useState } from 'react'

/**
 * An mPIN that is judged as soon as it is whole. `isWrong` tells whether the entry is to be emptied for another
 * one; until it has answered, nothing typed counts.
 */
export function useMPinEntry(isWrong: (mpin: string) => boolean | Promise<boolean>) {
  const [value, setValue] = useState('')
  const isBusy = useRef(false)

  async function onComplete(mpin: string) {
    if (isBusy.current) return
    isBusy.current = true
    try {
      if (await isWrong(mpin)) setValue('')
    } finally {
      isBusy.current = false
    }
  }

  function onChange(next: string) {
    if (!isBusy.current) setValue(next)
  }

  return { field: { value, onChange, onComplete } }
}
