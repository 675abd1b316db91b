/** Marks what the keyboard is on, in one way. An input draws its own frame, and keeps it. */
export function drawFocusRing(color: string) {
  const styles = document.createElement('style')
  styles.textContent = `:where(:focus-visible:not([role=dialog])){outline:2px solid ${color};outline-offset:2px}`
  document.head.append(styles)
}
