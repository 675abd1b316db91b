/** Tells that the page is closed: the other side would go on listening. */
export function onPageEnd(listener: () => void) {
  window.addEventListener('pagehide', listener)
  return () => window.removeEventListener('pagehide', listener)
}
