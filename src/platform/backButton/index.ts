import type { Unsubscribe } from '../listeners'

const listeners: (() => boolean)[] = []

/** Marks the entry of the browser's history on which the app stays. */
const HERE = 'here'

// Dialogs hear the Escape key in a browser as they hear the back button on a phone.
function tellDialog() {
  const isOpen = !!document.querySelector('[role=dialog]')
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
  return isOpen
}

addEventListener('popstate', () => {
  if (history.state === HERE) return
  history.forward()
  if (!tellDialog()) listeners.findLast((listener) => listener())
})

/**
 * The phone's own back button, or the browser's. The last listener is asked first; one that answers true has dealt
 * with the press.
 */
export function subscribeToBackButton(listener: () => boolean): Unsubscribe {
  if (history.state !== HERE) history.pushState(HERE, '')
  listeners.push(listener)
  return () => void listeners.splice(listeners.indexOf(listener), 1)
}

/** Where an app may close itself. */
export const closeApp = () => {}
