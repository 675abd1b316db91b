import { useEffect, useRef, type ComponentRef } from 'react'
import type { TextInput } from 'react-native'

/** The keyboard comes once the page has slid in. */
const DELAY = 500

/** For the box that a page is about: whoever opens the page can type at once. */
export function useFocusLater(isWanted = true) {
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => input.current?.focus(), DELAY)
    return () => clearTimeout(timer)
  }, [isWanted])
  return input
}
