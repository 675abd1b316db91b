import { act, fireEvent, render, screen } from '@testing-library/react'

import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'

import { ToastHelper, ToastHost } from './ToastHost'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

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
  await pass(600)
  expect(screen.queryByRole('alert')).toBeNull()
})
