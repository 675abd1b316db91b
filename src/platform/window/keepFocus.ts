import type { Unsubscribe } from '../listeners'

/**
 * A window holds the focus until it has faded, and gives it back to what opened it. The screen that came meanwhile has
 * asked for the keyboard in vain: it gets it now.
 */
export function keepFocus(): Unsubscribe {
  let asker: HTMLElement | undefined
  function note({ target }: FocusEvent) {
    if (target instanceof HTMLInputElement && !target.closest('[role="dialog"]')) asker = target
  }
  document.addEventListener('focus', note, true)
  return () => {
    document.removeEventListener('focus', note, true)
    setTimeout(() => asker?.focus())
  }
}
