import type { Unsubscribe } from '../listeners'

// Anything smaller is a toolbar of the browser.
const KEYBOARD_HEIGHT = 150

/** Tells whether the on-screen keyboard is up, at every change. */
export function subscribeToKeyboard(listener: (isShown: boolean) => void): Unsubscribe {
  const view = window.visualViewport
  if (!view) return () => {}
  let isShown = false
  const onResize = () => {
    const isCovered = window.innerHeight - view.height * view.scale > KEYBOARD_HEIGHT
    if (isCovered === isShown) return
    isShown = isCovered
    listener(isShown)
  }
  view.addEventListener('resize', onResize)
  return () => view.removeEventListener('resize', onResize)
}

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
