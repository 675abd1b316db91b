import { useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

const TOP = 100

/** Tells when somebody has come back to the top of the page. */
export function useBackAtTop(onBackAtTop: () => void) {
  const offset = useRef(0)
  return ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (offset.current >= TOP && contentOffset.y < TOP) onBackAtTop()
    offset.current = contentOffset.y
  }
}
