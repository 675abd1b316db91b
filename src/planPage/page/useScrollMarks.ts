import { useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** So close to its end, the page shows what it ends with. */
const END = 150
const TOP = 100

/** Tells when the end of the page is in sight, and when somebody has come back to its top. */
export function useScrollMarks(onBackAtTop: () => void) {
  const [isNearEnd, setNearEnd] = useState(false)
  const offset = useRef(0)

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    setNearEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - END)
    if (offset.current >= TOP && contentOffset.y < TOP) onBackAtTop()
    offset.current = contentOffset.y
  }
  return { isNearEnd, onScroll }
}
