import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'

import { scrolling } from '@/platform/scrolling'

/** For a long list: back on its screen, it shows the rows that were left. */
export function useKeptPlace<Item>() {
  const list = useRef<FlatList<Item>>(null)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const frame = requestAnimationFrame(() => scrolling.remind(list.current?.getScrollableNode()))
    return () => cancelAnimationFrame(frame)
  }, [isFocused])
  return list
}
