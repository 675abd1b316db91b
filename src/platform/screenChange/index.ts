/** How long a screen may take to be drawn, in milliseconds. */
const PATIENCE = 3000
const PACE = 50
const FIRST_WAIT = 600

/** What had the focus last on each screen. */
const places = new Map<string, HTMLElement>()
/** Has asked for the keyboard last. A press that leads to another screen as it begins takes it away again. */
let asker: HTMLInputElement | undefined
let shown = ''
let timer: ReturnType<typeof setInterval> | undefined

const isInDialog = (element: Element) => !!element.closest('[role=dialog]')
const isDrawn = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible'
const isSeen = (element: Element) => isDrawn(element) && !isInDialog(element)

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement) || isInDialog(target)) return
  places.set(shown, target)
  if (target instanceof HTMLInputElement) asker = target
})

/** The first of the highest; a lesser one counts once a higher one has had its time. */
function headingOf(since: number) {
  const headings = [...document.querySelectorAll<HTMLElement>('h1, h2, h3')].filter(isSeen)
  const first = headings.find(({ tagName }) => tagName === 'H1')
  return first ?? (Date.now() - since > FIRST_WAIT ? headings[0] : undefined)
}

/** Nothing has the focus, or something that went with the screen before. */
function isFree() {
  const { activeElement } = document
  return !activeElement || activeElement === document.body || !isDrawn(activeElement)
}

const fieldName = () =>
  document.activeElement instanceof HTMLInputElement && document.activeElement.getAttribute('aria-label')

/**
 * Tells users who hear the app that another screen is shown: the page is called by its name or its heading, which gets
 * the focus unless a field has taken it. On the way back it returns to what was pressed.
 */
export function announceScreen(screen: string, name: string | undefined, app: string) {
  const last = screen === shown ? undefined : places.get(screen)
  shown = screen
  for (const [key, place] of places) if (!place.isConnected) places.delete(key)
  const since = Date.now()
  clearInterval(timer)
  timer = setInterval(() => {
    const isOver = Date.now() - since > PATIENCE
    const heading = headingOf(since)
    // Its words may hang together for their lines.
    const title = name ?? (heading?.textContent.replace(/\s+/g, ' ') || fieldName())
    if (title || isOver) document.title = title ? `${title} – ${app}` : app
    const target = [last, asker].find((place) => place && isSeen(place)) ?? heading
    if (target && isFree()) {
      // Nothing can be done with a heading, so no ring marks it.
      if (target === heading) Object.assign(target, { tabIndex: -1 }).style.outline = 'none'
      target.focus({ preventScroll: true })
    }
    const isSettled = title && !isFree() && !document.querySelector('[role=dialog]')
    if (isOver || isSettled) clearInterval(timer)
  }, PACE)
}
