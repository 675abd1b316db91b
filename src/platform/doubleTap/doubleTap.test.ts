/*
 * Puts the same four second taps to both variants: the phone's by calling isStrayTap, the
 * browser's by sending events past the listeners that the bare import adds to the window.
 */
import type { GestureResponderEvent } from 'react-native'

import '.'
import { isStrayTap } from './index.native'

/**
 * The limits are 400 ms and a distance of 24: 390 and 15 lie within both, 60 is too far and 450
 * too late.
 */
const taps = [
  { what: 'what has come in its place', after: 390, right: 15, isChanged: true, counts: false },
  { what: 'what was there before', after: 100, right: 15, isChanged: false, counts: true },
  { what: 'another spot', after: 100, right: 60, isChanged: true, counts: true },
  { what: 'what came a while ago', after: 450, right: 0, isChanged: true, counts: true },
]
let now = 0
// Both modules remember a first tap across tests; ten seconds between cases keep them from
// pairing.
beforeEach(() => (now += 10_000))

test.each(taps)('on a phone, a second tap on $what: $counts', ({ after, right, isChanged, counts }) => {
  const tap = (timestamp: number, pageX: number, place: string) =>
    isStrayTap({ nativeEvent: { timestamp, pageX, pageY: 100 } } as GestureResponderEvent, place)
  expect(tap(now, 100, 'list')).toBe(false)
  expect(tap(now + after, 100 + right, isChanged ? 'plan' : 'list')).toBe(!counts)
})

test.each(taps)('in a browser, a second tap on $what: $counts', ({ after, right, isChanged, counts }) => {
  const pressed: string[] = []
  document.body.innerHTML = '<div tabindex="0">list</div><div tabindex="0">plan</div>'
  const [list, plan] = [...document.body.children]
  document.body.onclick = ({ target }) => pressed.push((target as Element).textContent)

  function tap(element: Element | undefined, time: number, clientX: number) {
    // Nothing is laid out in the test's DOM, so what lies under the finger is given by hand.
    document.elementFromPoint = () => element ?? null
    const init = { bubbles: true, cancelable: true, clientX, clientY: 100, detail: 1 }
    for (const type of ['pointerdown', 'mousedown', 'click']) {
      const event = new MouseEvent(type, init)
      Object.defineProperties(event, { timeStamp: { value: time }, pointerType: { value: 'touch' } })
      element?.dispatchEvent(event)
    }
  }
  tap(list, now, 100)
  tap(isChanged ? plan : list, now + after, 100 + right)
  expect(pressed).toHaveLength(counts ? 2 : 1)
  // Its detail is 0, as for a key press, so it gets through even straight after a stray tap.
  plan?.dispatchEvent(new MouseEvent('click', { bubbles: true }))
  expect(pressed.at(-1)).toBe('plan')
})
