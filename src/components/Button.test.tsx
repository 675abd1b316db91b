/*
 * Drives a rendered button with DOM events and a faked clock, to pin down which of several quick
 * taps reach the caller's handlers. Time moves only through `pass`, so taps without it between
 * them fall at the same moment. The last test is about a promise instead, and settles it by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'

import { Button } from './Button'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const button = () => screen.getByRole('button', { name: 'Pay' })
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

test('a double tap pays once, and a dropped tap does not free the button early', () => {
  const pay = jest.fn()
  render(<Button title="Pay" onPress={pay} />)
  fireEvent.click(button())
  pass(1000)
  fireEvent.click(button())
  expect(pay).toHaveBeenCalledTimes(1)
  // The wait runs from the last tap that was let through: this one comes 1500 ms after the first
  // and counts, though the dropped one was only 500 ms ago.
  pass(500)
  fireEvent.click(button())
  expect(pay).toHaveBeenCalledTimes(2)
  pass(1000)
  fireEvent.click(button())
  expect(pay).toHaveBeenCalledTimes(2)
})

test('a tap on a button that is not ready does not cost the next one', () => {
  const pay = jest.fn()
  const { rerender } = render(<Button title="Pay" onPress={pay} disabled />)
  fireEvent.click(button())
  expect(pay).not.toHaveBeenCalled()
  rerender(<Button title="Pay" onPress={pay} />)
  fireEvent.click(button())
  expect(pay).toHaveBeenCalledTimes(1)
})

test('both halves of a press count, and both halves of the second are dropped', () => {
  const calls: string[] = []
  render(<Button title="Pay" onPressIn={() => calls.push('down')} onPress={() => calls.push('up')} />)
  // In the second round the key's start is dropped, and the click must follow it, or "up" would
  // come without its "down".
  for (let tap = 0; tap < 2; tap++) {
    fireEvent.keyDown(button(), { key: 'Enter' })
    fireEvent.click(button())
    fireEvent.keyUp(button(), { key: 'Enter' })
  }
  expect(calls).toEqual(['down', 'up'])
})

test('buttons without a guard take every tap', () => {
  const add = jest.fn()
  // The look `second` sets no `isGuarded`, so its handlers bypass the debounce.
  render(<Button look="second" title="Pay" onPress={add} />)
  fireEvent.click(button())
  fireEvent.click(button())
  expect(add).toHaveBeenCalledTimes(2)
})

test('the second half of a double tap presses nothing that has come in the place of the first', () => {
  const pay = jest.fn()
  const { rerender } = render(<Button key="review" title="Review" onPress={() => {}} />)
  fireEvent.click(screen.getByRole('button'), { detail: 1 })
  // Another key mounts a new button, whose guard knows nothing of the first tap; only the click
  // count in `detail` tells that this is a second half.
  rerender(<Button key="pay" title="Pay" onPress={pay} />)
  fireEvent.click(button(), { detail: 2 })
  expect(pay).not.toHaveBeenCalled()
  fireEvent.click(button(), { detail: 1 })
  expect(pay).toHaveBeenCalledTimes(1)
})

test('a button is busy as long as what it has started', async () => {
  // Replaced by the promise's own `resolve` once the press has called `pay`.
  let finish = () => {}
  const pay = () => new Promise<void>((resolve) => (finish = resolve))
  render(<Button title="Pay" onPress={pay} />)
  const button = screen.getByRole('button')
  await act(async () => button.click())
  expect(button.getAttribute('aria-busy')).toBe('true')
  await act(async () => finish())
  expect(button.getAttribute('aria-busy')).toBe('false')
})
