import { Platform, type ViewProps } from 'react-native'

const meet = (start: number, end: number, otherStart: number, otherEnd: number) =>
  Math.min(end, otherEnd) - Math.max(start, otherStart) > 1
const isInColumn = (one: DOMRect, other: DOMRect) => meet(one.left, one.right, other.left, other.right)
const isInRow = (one: DOMRect, other: DOMRect) => meet(one.top, one.bottom, other.top, other.bottom)

/** How far something lies from here in the direction of a key; nothing when it lies elsewhere. */
const ahead: Partial<Record<string, (here: DOMRect, there: DOMRect) => number | false>> = {
  ArrowDown: (here, there) => isInColumn(here, there) && there.top - here.top,
  ArrowUp: (here, there) => isInColumn(here, there) && here.top - there.top,
  ArrowRight: (here, there) => isInRow(here, there) && there.left - here.left,
  ArrowLeft: (here, there) => isInRow(here, there) && here.left - there.left,
}

type Keys = Pick<ViewProps, 'onKeyDownCapture'>

const lead = (event: Parameters<NonNullable<Keys['onKeyDownCapture']>>[0]) => {
  const { key } = event.nativeEvent
  const from = event.target as unknown as HTMLElement
  const distanceTo = ahead[key]
  // Within a text the caret moves.
  if (!distanceTo || (from instanceof HTMLInputElement && isSideways(key))) return undefined
  const box = event.currentTarget as unknown as HTMLElement
  const here = from.getBoundingClientRect()
  const [nearest] = [...box.querySelectorAll<HTMLElement>('button:enabled, input, [tabindex="0"]')]
    .map((choice) => ({ choice, distance: Number(distanceTo(here, choice.getBoundingClientRect())) }))
    .filter(({ distance }) => distance > 1)
    .toSorted((one, other) => one.distance - other.distance)
  if (!nearest) return undefined
  event.preventDefault()
  nearest.choice.focus()
  return nearest.choice
}

const isSideways = (key: string) => key === 'ArrowLeft' || key === 'ArrowRight'

/**
 * For a box of choices: in the browser the arrow keys lead from each to the nearest in their direction. They are
 * caught on their way in, as text inputs let none out.
 */
export const arrowKeys: Keys = Platform.OS === 'web' ? { onKeyDownCapture: (event) => void lead(event) } : {}

/** For radio buttons: what the keys lead to is chosen. Not where a choice asks a question first. */
export const choosingKeys: Keys =
  Platform.OS === 'web' ? { onKeyDownCapture: (event) => lead(event)?.click() } : {}
