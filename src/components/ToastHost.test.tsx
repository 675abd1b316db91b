/*
 * Drives the mounted host through the toast functions with a mocked clock: a toast is shown, time
 * is moved on, and what is left on the screen is checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'

import { leaveToast, showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'

import { ToastHelper, ToastHost } from './ToastHost'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Async and inside `act`, so that what timers and promises set is rendered before the next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const position = ToastPositionEnum.Bottom

test('every kind of toast has its look', () => {
  expect(Object.keys(ToastHelper).sort()).toEqual(Object.values(ToastEnum).sort())
})

test('"Undo" runs once and takes the toast away', async () => {
  const onUndoCallback = jest.fn()
  render(<ToastHost />)
  act(() =>
    showToast({
      type: ToastEnum.RemovedWishlistToast,
      position,
      text1: 'Removed',
      text2: 'Undo',
      props: { onUndoCallback },
    }),
  )
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }))
  await pass(500)
  expect(onUndoCallback).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Removed')).toBeNull()
})

test('a toast without an action leaves after three seconds', async () => {
  render(<ToastHost />)
  act(() => showToast({ type: ToastEnum.ErrorSystem, position, text1: 'Upload failed' }))
  expect(screen.queryByRole('button')).toBeNull()
  await pass(2900)
  expect(screen.getByRole('alert').textContent).toBe('Upload failed')
  // 3500 ms in all: the last 100 of the three seconds, and time for the fade.
  await pass(600)
  expect(screen.queryByRole('alert')).toBeNull()
})

test('a toast at the foot goes with its page, unless something can be undone', async () => {
  render(<ToastHost />)
  const type = ToastEnum.RemovePhotoClaim
  // Lets the toast stand for `time`, leaves the page and allows 500 ms for the fade before
  // looking.
  const isThereAfter = async (time: number) => {
    await pass(time)
    act(leaveToast)
    await pass(500)
    return !!screen.queryByText('Removed')
  }
  act(() => showToast({ type, position, text1: 'Removed' }))
  expect(await isThereAfter(0)).toBe(true)
  // The toast has stood for 1000 ms when the page is left this time, well short of three seconds,
  // so it is the leaving that takes it away.
  expect(await isThereAfter(500)).toBe(false)
  act(() => showToast({ type, position, text1: 'Removed', props: { onUndoCallback() {} } }))
  expect(await isThereAfter(1000)).toBe(true)
})
