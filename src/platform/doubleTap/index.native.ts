import type { GestureResponderEvent } from 'react-native'

import { isSecondHalf, type Tap } from './spot'

let first: (Tap & { place: string }) | undefined

/** Whether a touch is the second half of a double tap that began on another page, or beneath or above a sheet. */
export function isStrayTap({ nativeEvent }: GestureResponderEvent, place: string) {
  const tap = { time: nativeEvent.timestamp, x: nativeEvent.pageX, y: nativeEvent.pageY }
  if (first && first.place !== place && isSecondHalf(tap, first)) return true
  first = { ...tap, place }
  return false
}
