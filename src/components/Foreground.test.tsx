/*
 * Checks what lies over everything else: toasts and the sign that the app waits. The app under
 * test has a layer for the screens, and its dialog brings another when it opens. Toasts and the
 * waiting state are set from outside the rendered tree, hence the `act` around them. The waiting
 * state outlives a test, so each that turns it on turns it off again.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { showToast, ToastEnum } from '@/core/toast'
import * as backButton from '@/platform/backButton'

import { Button } from './Button'
import { MessageDialog } from './dialogs/MessageDialog'
import { Foreground } from './Foreground'
import { SearchBox } from './search'
import { renderInApp } from './testing/renderInApp'
import { renderScreen } from './testing/renderScreen'
import { useWayBack } from './useWayBack'

const app = (isAsking: boolean) => (
  <>
    <Button title="Pay" />
    <SearchBox value="" placeHolder="Search" onChange={() => {}} />
    <MessageDialog visible={isAsking} title="Sure?" answers={[{ title: 'Yes', onPress: () => {} }]} />
    <Foreground />
  </>
)

test('a toast lies over the dialog that is open, and over the screen once that has gone', () => {
  const { rerender } = renderInApp(app(false))
  rerender(app(true))
  // Comes after the dialog has opened, because a layer that mounts calls `leaveToast`.
  act(() => showToast({ type: ToastEnum.Warning, position: 'top', text1: 'No dialler' }))
  // Looked up anew each time, as the toast is drawn by another layer once the dialog has gone;
  // null means that no dialog is around it.
  const layer = () => screen.getByRole('alert').closest('[role=dialog]')
  expect(layer()).toBe(screen.getByRole('dialog'))
  rerender(app(false))
  expect(layer()).toBeNull()
})

test('a toast at the foot doesn’t cover the answers of a dialog that opens over its page', async () => {
  jest.useFakeTimers()
  // The async variant also lets promises settle between the timers.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const { rerender } = renderInApp(app(false))
  act(() => showToast({ type: ToastEnum.Sussess, position: 'bottom', text1: 'Removed' }))
  await pass(1000)
  expect(screen.getByRole('alert')).toBeTruthy()
  rerender(app(true))
  await pass(500)
  expect(screen.queryByRole('alert')).toBeNull()
  jest.useRealTimers()
})

test('no key presses what lies beneath the sign that the app waits', () => {
  renderInApp(app(false))
  // `fireEvent` answers false if a listener prevented the default. So true means here that the key
  // gets through, and false that it was held back.
  const isTaken = () => fireEvent.keyDown(screen.getByRole('button', { name: 'Pay' }), { key: 'Enter' })
  expect(isTaken()).toBe(true)
  act(() => OfflineSettingService.updateShowGlobalLoading(true))
  expect(isTaken()).toBe(false)
  // Typing into a field goes on while the app waits.
  expect(fireEvent.keyDown(screen.getByRole('textbox'), { key: ' ' })).toBe(true)
  act(() => OfflineSettingService.updateShowGlobalLoading(false))
  expect(isTaken()).toBe(true)
})

test('the back button is taken while the app waits', () => {
  const release = jest.fn()
  const take = jest.spyOn(backButton, 'subscribeToBackButton').mockReturnValue(release)
  renderInApp(app(false))
  expect(take).not.toHaveBeenCalled()
  act(() => OfflineSettingService.updateShowGlobalLoading(true))
  // Calls the handler that was handed over; its true says that the press is dealt with, so nothing
  // else acts on it.
  expect(take.mock.calls[0]?.[0]()).toBe(true)
  act(() => OfflineSettingService.updateShowGlobalLoading(false))
  expect(release).toHaveBeenCalled()
})

test('a screen that opens while the app waits isn’t left by the back button either', () => {
  const goBack = jest.fn()
  const take = jest.spyOn(backButton, 'subscribeToBackButton')
  const Screen = () => {
    useWayBack(goBack)
    return null
  }
  // Set before the screen opens, so that the screen's own handler subscribes while the app is
  // already waiting.
  act(() => OfflineSettingService.updateShowGlobalLoading(true))
  renderScreen('Home', Screen)
  // Takes the latest subscription at the time of the press, since the handlers may subscribe again
  // in between.
  const press = () => take.mock.calls.at(-1)?.[0]()
  expect(press()).toBe(true)
  expect(goBack).not.toHaveBeenCalled()
  act(() => OfflineSettingService.updateShowGlobalLoading(false))
  press()
  expect(goBack).toHaveBeenCalled()
})
