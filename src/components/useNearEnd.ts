import { useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { fit } from '@/theme'

/** More than what stands on the page only while it is short, so that this doesn't make it a long one. */
const MARGIN = fit(120)

/**
 * Whether the end of a page that scrolls is in sight, or no further away than that, and whether it is so wherever one
 * scrolls, since the page is short. The screen redraws only when that changes. Without a distance nothing is told.
 */
export function useNearEnd(distance: number | undefined) {
  const [isNearEnd, setNearEnd] = useState(false)
  const [isShort, setShort] = useState(false)
  const place = useRef({ shown: 0, whole: 0, above: 0 })

  function note(changes: Partial<typeof place.current>) {
    const { shown, whole, above } = Object.assign(place.current, changes)
    if (distance === undefined || !shown || !whole) return
    setNearEnd(shown + above >= whole - distance)
    setShort((isShort) => shown + distance + (isShort ? MARGIN : 0) >= whole)
  }
  return {
    isNearEnd,
    isShort,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ shown: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, whole: number) => note({ whole }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      note({
        shown: nativeEvent.layoutMeasurement.height,
        whole: nativeEvent.contentSize.height,
        above: nativeEvent.contentOffset.y,
      }),
  }
}
