import type { GestureResponderEvent } from 'react-native'

import { isSecondHalf, type Tap } from './spot'

/** All that a browser tells of a press after its beginning. */
const PARTS = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'mousedown', 'mouseup', 'click'] as const

let first: (Tap & { control: Element }) | undefined
let isByFinger = false
let isStray = false

const controlOf = (element: Element) => element.closest('[tabindex]') ?? element

/** Whether something else lies now where the first half was. */
function hasChanged({ x, y, control }: NonNullable<typeof first>, hit: Element) {
  // The neighbour of what was hit first may have been there all along.
  const there = isByFinger ? document.elementFromPoint(x, y) : hit
  return !there || controlOf(there) !== control
}

function judge(event: MouseEvent) {
  const hit = event.target
  if (!(hit instanceof Element)) return
  const tap = { time: event.timeStamp, x: event.clientX, y: event.clientY }
  // The browser itself counts the clicks of a mouse.
  const isSecond = isByFinger ? !!first && isSecondHalf(tap, first) : event.detail > 1
  isStray = isSecond && !!first && hasChanged(first, hit)
  const isBeginning = !isByFinger || event.type === 'pointerdown'
  if (!isStray && isBeginning) first = { ...tap, control: controlOf(hit) }
}

function begin(event: PointerEvent) {
  isByFinger = event.pointerType === 'touch'
  if (isByFinger) judge(event)
}

function follow(event: MouseEvent | TouchEvent) {
  if (event instanceof MouseEvent) {
    // Keys and screen readers press without a pointer.
    if (!event.detail) return
    // On a busy phone the second half begins before the first has done anything.
    if (!isByFinger || !isStray) judge(event)
    // Nor does a stray tap bring the keyboard.
    if (isStray) event.preventDefault()
  }
  if (isStray) event.stopPropagation()
}

addEventListener('pointerdown', begin, true)
for (const part of PARTS) addEventListener(part, follow, true)

/** Here the second half never gets as far as the app. */
export const isStrayTap = (_event: GestureResponderEvent, _place: string) => false
