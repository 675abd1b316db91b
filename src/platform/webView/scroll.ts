/*
 * Carries a page's scroll position to the app as a marked text, which the script posts and
 * `readScroll` turns back into an event.
 */
import type { PageScrollEvent } from './types'

const MARK = 'tavaro24/scroll/'

/** Runs in the page and tells how far it is scrolled, in the form that `readScroll` understands. */
export const scrollScript = `(function () {
  function tell() {
    var page = document.documentElement
    var values = [window.scrollY, page.scrollHeight, window.innerHeight]
    window.ReactNativeWebView.postMessage('${MARK}' + values.join('/'))
  }
  window.addEventListener('scroll', tell)
  tell()
})();`

export function scrollEvent(y: number, contentHeight: number, height: number): PageScrollEvent {
  return {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: contentHeight },
      layoutMeasurement: { height },
    },
  }
}

export function readScroll(message: string): PageScrollEvent | undefined {
  // Undefined tells the caller that this is some other message, to be passed on as such.
  if (!message.startsWith(MARK)) return undefined
  // 'tavaro24/scroll/120/900/600' gives y 120, content height 900 and visible height 600; a part
  // left out counts as 0.
  const [y = 0, contentHeight = 0, height = 0] = message.slice(MARK.length).split('/').map(Number)
  return scrollEvent(y, contentHeight, height)
}
