import { useEffect, useRef, useState } from 'react'

import { getPercentScrolledOnScrollView } from '@/core/scroll'
import type { PageScrollEvent } from '@/platform/webView'

const READ_PERCENT = 99
const READ_DELAY = 300

/** Tells whether a page is read to its end, as long as it is told how the page is scrolled. */
export function useReading() {
  const [percent, setPercent] = useState(0)
  const [isRead, setRead] = useState(false)
  const fullHeight = useRef(0)

  const isAtEnd = percent >= READ_PERCENT
  useEffect(() => {
    const timer = setTimeout(() => setRead(isAtEnd), READ_DELAY)
    return () => clearTimeout(timer)
  }, [isAtEnd])

  function onScroll({ nativeEvent }: PageScrollEvent) {
    // What is offered at the end takes its room from the page, which must not count as unread again for it.
    fullHeight.current = Math.max(fullHeight.current, nativeEvent.layoutMeasurement.height)
    const layoutMeasurement = { height: fullHeight.current }
    const scrolled = getPercentScrolledOnScrollView({ nativeEvent: { ...nativeEvent, layoutMeasurement } })
    // A page that has loaded anew stands at its top, which takes nothing back of what was read before.
    if (scrolled) setPercent(scrolled)
  }
  return { isRead, onScroll }
}
