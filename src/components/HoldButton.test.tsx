/*
 * Drives the button through mouse, key and touch events on a fake clock and counts the calls of
 * onHeld. A short hold must give none, a full one exactly one, and a click that stands alone one
 * more.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'

import { HoldButton } from './HoldButton'

// The button reads Date.now beside its interval, and the fake timers move both together.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('it counts when it was held, and when somebody clicks it who cannot hold', () => {
  const send = jest.fn()
  render(<HoldButton title="Send" onHeld={send} />)
  const button = screen.getByRole('button')
  // Each step of 100 ms has an act of its own, so what a tick sets is rendered before the next. A
  // time of 0 advances nothing.
  function pass(time: number) {
    for (let passed = 0; passed < time; passed += 100) act(() => jest.advanceTimersByTime(100))
  }
  function touch(time: number, detail = 1) {
    fireEvent.mouseDown(button, { detail, buttons: 1 })
    pass(time)
    fireEvent.mouseUp(button, { detail })
    fireEvent.click(button, { detail: 1 })
  }
  function press(time: number) {
    fireEvent.keyDown(button, { key: 'Enter' })
    fireEvent.click(button)
    pass(time)
    fireEvent.keyUp(button, { key: 'Enter' })
  }
  for (const hold of [touch, press]) {
    send.mockClear()
    hold(0)
    hold(1000)
    expect(send).not.toHaveBeenCalled()
    hold(2200)
    expect(send).toHaveBeenCalledTimes(1)
    // A click within 500 ms of the release is taken for the end of that touch, so the clock moves
    // on before the bare click.
    pass(1000)
    fireEvent.click(button)
    expect(send).toHaveBeenCalledTimes(2)
  }
  // As some browsers act it out.
  touch(0, 0)
  // A mouse press with a detail of 0 is stopped before it starts a hold, so the click counts by
  // itself.
  expect(send).toHaveBeenCalledTimes(3)
})

test('no click follows a finger, which would close what the button has brought up', () => {
  render(<HoldButton title="Send" onHeld={() => {}} />)
  const button = screen.getByRole('button')
  const finger = { identifier: 0, target: button }
  fireEvent.touchStart(button, { touches: [finger], changedTouches: [finger] })
  expect(fireEvent.touchEnd(button, { changedTouches: [finger] })).toBe(false)
})
