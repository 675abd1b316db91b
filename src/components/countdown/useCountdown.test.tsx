/*
 * Drives useCountdown on fake timers against the real storage module, so that reading, saving and
 * ticking run together as in a screen. The helper open mounts the hook and lets its first read
 * finish; pass then lets time go by. Waits under KEY outlive an unmounted hook, so the end time is
 * removed after each test.
 */
import { act, renderHook } from '@testing-library/react'

import { asyncStorage } from '@/platform/storage'

import { useCountdown } from './useCountdown'

const KEY = 'verifyPhoneNumber0912345678'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-01-05T08:00:00Z') })
})
afterEach(async () => {
  jest.useRealTimers()
  await asyncStorage.removeItem(KEY)
})

async function pass(seconds: number) {
  await act(() => jest.advanceTimersByTimeAsync(0))
  // A second at a time, since the hook sets its next timer in an effect after the render that the
  // last tick caused. One long jump inside a single act would not go through those renders.
  for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000))
}

async function open(key?: string, seconds = 90) {
  const hook = renderHook((props) => useCountdown(props.seconds, props.key), {
    initialProps: { seconds, key },
  })
  await pass(0)
  return { ...hook, left: () => hook.result.current.secondsLeft }
}

test('a wait without an end time is over at once', async () => {
  const { left } = await open(KEY)
  expect(left()).toBe(0)
})

test('a wait counts down, goes on while its screen is closed, and ends', async () => {
  const first = await open(KEY)
  await act(() => first.result.current.restart())
  expect(first.left()).toBe(90)
  await pass(30)
  expect(first.left()).toBe(60)
  first.unmount()

  await pass(20)
  const second = await open(KEY)
  expect(second.left()).toBe(40)
  await act(() => second.result.current.restart())
  // The second restart joins the running wait: 90 seconds less 30 and 20 are still 40.
  expect(second.left()).toBe(40)
  await pass(40)
  expect(second.left()).toBe(0)
})

test('sleep counts: after it the wait is as short as the clock says', async () => {
  const { result, left } = await open(KEY)
  await act(() => result.current.restart())
  // Moves the clock without firing timers, as sleep does. One tick later 61 of the 90 seconds are
  // gone.
  jest.setSystemTime(Date.now() + 60_000)
  await pass(1)
  expect(left()).toBe(29)
})

test('a clock set back never makes the wait longer than a whole one', async () => {
  const { result, left, unmount } = await open(KEY)
  await act(() => result.current.restart())
  jest.setSystemTime(Date.now() - 3_600_000)
  await pass(1)
  expect(left()).toBe(90)
  await pass(50)
  unmount()
  const again = await open(KEY)
  // The first tick after the change stored a new end 90 seconds ahead of the changed clock, and 50
  // of them have passed.
  expect(again.left()).toBe(40)
})

test('each key has a wait of its own', async () => {
  const { result, rerender, left } = await open(KEY)
  await act(() => result.current.restart())
  rerender({ seconds: 90, key: `${KEY}0` })
  await pass(0)
  expect(left()).toBe(0)
})

test('without a key the wait begins with each visit', async () => {
  const first = await open()
  await pass(50)
  expect(first.left()).toBe(40)
  first.unmount()
  expect((await open()).left()).toBe(90)
})
