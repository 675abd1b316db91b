/*
 * Renders the hooks on their own to check when effects and clean-ups run and which taps get
 * through. The tap tests use fake timers, so the lock of 1500 ms opens only when a test moves the
 * clock.
 */
import { act, renderHook } from '@testing-library/react'

import { useEffectOnce, useEffectWithParams, useTouchDebounce } from './hooks'

test('an effect that runs once is closed on unmount', () => {
  const close = jest.fn()
  const effect = jest.fn(() => close)
  const { rerender, unmount } = renderHook(() => useEffectOnce(effect))
  rerender()
  expect(effect).toHaveBeenCalledTimes(1)
  expect(close).not.toHaveBeenCalled()
  unmount()
  expect(close).toHaveBeenCalledTimes(1)
})

test('the promise of an effect is no clean-up', () => {
  // React takes what an effect returns as its clean-up; useEffectOnce hands on functions only, so
  // the promise is dropped.
  const { unmount } = renderHook(() => useEffectOnce(async () => 'loaded'))
  expect(unmount).not.toThrow()
})

test('an effect runs again for a record that was rebuilt', () => {
  const shallow = jest.fn()
  const { rerender } = renderHook(({ list }) => useEffectWithParams(shallow, [list]), {
    initialProps: { list: [1, { two: 2 }] },
  })
  // Dependencies are compared by identity, so an equal list in a new array counts as a change.
  rerender({ list: [1, { two: 2 }] })
  expect(shallow).toHaveBeenCalledTimes(2)
})

describe('taps', () => {
  beforeEach(() => {
    jest.useFakeTimers()
  })
  afterEach(() => {
    jest.useRealTimers()
  })

  // In the last case the dropped tap at 1400 doesn't extend the lock, which ends at 1500. The tap
  // at 1600 then locks until 3100, so 2950 is dropped and 3101 runs.
  test.each([
    [
      [0, 1000, 1600],
      [0, 1600],
    ],
    [
      [0, 10, 1501, 1511],
      [0, 1501],
    ],
    [
      [0, 1400, 1600, 2950, 3101],
      [0, 1600, 3101],
    ],
  ])('at %j ms run the action at %j ms', (taps, runs) => {
    const { result, rerender } = renderHook(() => useTouchDebounce())
    const start = Date.now()
    const ran: number[] = []
    for (const tap of taps) {
      act(() => {
        jest.advanceTimersByTime(start + tap - Date.now())
      })
      // The lock lives in a ref, so a render between two taps must not open it.
      rerender()
      result.current.debounce(() => ran.push(tap))
    }
    expect(ran).toEqual(runs)
  })

  test('leave no timer behind', () => {
    const { result, unmount } = renderHook(() => useTouchDebounce())
    result.current.debounce(() => {})
    unmount()
    expect(jest.getTimerCount()).toBe(0)
  })
})
