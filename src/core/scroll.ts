import type { PageScrollEvent } from '@/platform/webView'

/** How much of a page was scrolled through, in whole percent; a page that fits the screen was seen whole. */
export function getPercentScrolledOnScrollView(event: PageScrollEvent | null | undefined) {
  if (!event?.nativeEvent?.contentSize?.height) return 0
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent
  const hidden = contentSize.height - layoutMeasurement.height
  return hidden > 0 ? Math.floor((contentOffset.y / hidden) * 100) : 100
}
