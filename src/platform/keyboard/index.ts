import type { Unsubscribe } from '../listeners'

/** Keeps the keys from pressing what lies beneath a cover, in the same box, as it keeps fingers from it. */
export function shieldFromKeys(cover: unknown): Unsubscribe {
  const box = (cover as HTMLElement).parentElement
  function stop(event: KeyboardEvent) {
    const isTyping = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement
    if (event.key !== 'Enter' && (event.key !== ' ' || isTyping)) return
    event.preventDefault()
    event.stopPropagation()
  }
  box?.addEventListener('keydown', stop, true)
  return () => box?.removeEventListener('keydown', stop, true)
}

const CONTROL = 'a, button, input, textarea, [tabindex="0"]'

/** Keys scroll what has the focus: a page that holds nothing else to focus can have it itself. */
export function letKeysScroll(page: unknown) {
  const scroller = (page as { getScrollableNode: () => HTMLElement }).getScrollableNode()
  if (scroller.querySelector(CONTROL)) scroller.removeAttribute('tabindex')
  else scroller.tabIndex = 0
}
