/*
 * Watches an element with an IntersectionObserver until it first comes near the viewport, then
 * answers true for good. Where the browser lacks that API, the answer is true from the start, so
 * nothing stays hidden.
 */
import { useEffect, useState } from 'react'

import type { UseSeen } from './types'

/** How far below the edge of the screen something counts as seen. */
const AHEAD = '200px'

export const useSeen: UseSeen = (frame) => {
  const [isSeen, setSeen] = useState(!('IntersectionObserver' in globalThis))
  useEffect(() => {
    // Once seen, the effect runs again and ends here, after its cleanup has disconnected the
    // observer.
    if (isSeen || !frame.current) return undefined
    const observer = new IntersectionObserver(
      (entries) => setSeen(entries.some((one) => one.isIntersecting)),
      {
        rootMargin: AHEAD,
      },
    )
    observer.observe(frame.current as unknown as Element)
    return () => observer.disconnect()
  }, [frame, isSeen])
  return isSeen
}
