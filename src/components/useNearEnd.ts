import { useRef, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/**
 * Whether the end of a page that scrolls is in sight, or no further away than that. The screen redraws only when that
 * changes. Without a distance nobody wants to know.
 */
export function useNearEnd(distance: number | undefined) {
  const [isNearEnd, setNearEnd] = useState(false)
  const place = useRef({ shown: 0, whole: 0, above: 0 })

  function note(changes: Partial<typeof place.current>) {
    const { shown, whole, above } = Object.assign(place.current, changes)
    if (distance !== undefined && shown && whole) setNearEnd(shown + above >= whole - distance)
  }
  return {
    isNearEnd,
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
