import { useLayoutEffect, useRef, type RefObject } from 'react'
import { Platform } from 'react-native'

/**
 * A browser puts the caret behind a text that is written into an input. This keeps it where it was, counted from the
 * end, when a text is grouped anew while it is typed. Phones do so themselves.
 */
export function useCaret(input: RefObject<unknown>) {
  const fromEnd = useRef<number>(undefined)
  useLayoutEffect(() => {
    if (fromEnd.current === undefined) return
    const element = input.current as HTMLInputElement
    const place = Math.max(0, element.value.length - fromEnd.current)
    fromEnd.current = undefined
    element.setSelectionRange(place, place)
  })
  return () => {
    if (Platform.OS !== 'web') return
    const { value, selectionEnd } = input.current as HTMLInputElement
    fromEnd.current = value.length - (selectionEnd ?? value.length)
  }
}
