/** What lies over the foot of a screen, such as the tab bar, is no higher. */
const CLEAR = 110

/**
 * Marks what the keyboard is on, in one way, and keeps it clear of the bars above it. An input draws its own frame, and
 * keeps it, and a window that opens needs none. Nothing may move below a finger that presses it.
 */
export function drawFocusRing(color: string) {
  const styles = document.createElement('style')
  styles.textContent = `:where(:focus-visible:not([role=dialog])){outline:2px solid ${color};outline-offset:2px}
:where([role=dialog]){outline:none}
:where(:focus-visible:not(input,textarea)){scroll-margin:${CLEAR}px 0}`
  document.head.append(styles)
  // The browser leaves what lies half beyond the side of a row where it is.
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof Element && target.matches(':focus-visible:not(input,textarea,[role=dialog])'))
      target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  })
}
