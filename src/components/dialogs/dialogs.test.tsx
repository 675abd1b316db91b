/*
 * Checks the dialogs by the buttons and words found on the screen and by the handlers that a press
 * runs. Errors, maintenance and the tester flag go through the services into the one `RootStore`
 * that `wrapper` provides, so what a test sets there outlasts it. A layer may fade before it goes,
 * so such checks wait, except where leaving for another screen has to remove it at once.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useState, type ReactNode } from 'react'
import { Animated, Text } from 'react-native'
import { Provider } from 'react-redux'

import { BackEndErrorEnum, OfflineSettingService, showUIBackendError } from '@/backend'
import { globalNavigate } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { Press } from '../Press'
import { renderScreen } from '../testing/renderScreen'
import { ActionModal } from './ActionModal'
import { AlertDialogComponent } from './AlertDialog'
import { CommonToolTip } from './CommonToolTip'
import { messageDialog } from './dialogRow'
import { PopupErrorMessage } from './errorPopups'
import { TooltipModal } from './TooltipModal'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={RootStore}>{children}</Provider>
const names = () => screen.getAllByRole('button').map((button) => button.textContent)
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

beforeEach(() => I18n.setLanguage('en'))

test('a row of data makes a dialog with the answers that its owner takes', () => {
  const Dialog = messageDialog({
    title: 'notificationMenu',
    answers: [
      { title: 'ok', does: 'onAgree' },
      { title: 'cancel', does: 'onRefuse' },
    ],
  })
  // No `onRefuse` is given below, so `messageDialog` drops the second answer and 'Ok' alone is
  // left.
  const onAgree = jest.fn()
  render(<Dialog visible text="Bill <b>B-1</b> is due" onAgree={onAgree} />, { wrapper })
  // The markup splits the sentence into pieces: 'Bill' is found by itself, and its parent holds
  // the whole with the tags gone.
  expect(screen.getByText('Bill').parentElement?.textContent).toBe('Bill B-1 is due')
  expect(names()).toEqual(['Ok'])
  press('Ok')
  expect(onAgree).toHaveBeenCalledTimes(1)
})

test('an error can be cancelled, unless it asks to verify an e-mail address', () => {
  const onClose = jest.fn()
  act(() => showUIBackendError(BackEndErrorEnum.EMAIL_E_POLICY_TOO_MANY_REQUEST))
  render(<PopupErrorMessage visible onClose={onClose} />, { wrapper })
  press('Cancel')
  expect(onClose).toHaveBeenCalledTimes(1)
  // The popup is still mounted, as `visible` stays true, and takes the new reason from the store
  // without a rerender. Its `onCancel` becomes undefined, so the row drops 'Cancel'.
  act(() => showUIBackendError(BackEndErrorEnum.EMAIL_NOT_VERIFIED))
  expect(names()).toEqual(['Ok'])
})

test('a dialog tells once that it has gone', async () => {
  const onModalHide = jest.fn()
  const { rerender } = render(<ActionModal visible={false} onModalHide={onModalHide} />, { wrapper })
  rerender(<ActionModal visible onModalHide={onModalHide} />)
  // Neither being mounted hidden nor opening counts as having gone.
  expect(onModalHide).not.toHaveBeenCalled()
  rerender(<ActionModal visible={false} onModalHide={onModalHide} />)
  await waitFor(() => expect(onModalHide).toHaveBeenCalledTimes(1))
})

test('a dialog that leads to another screen is gone as soon as that is there', async () => {
  function Asking() {
    const [isAsked, setIsAsked] = useState(false)
    const leave = () => {
      setIsAsked(false)
      globalNavigate('FAQ')
    }
    return (
      <>
        <Press name="Ask" onPress={() => setIsAsked(true)} />
        <ActionModal visible={isAsked}>
          <Press name="Stay" onPress={() => setIsAsked(false)} />
          <Press name="Leave" onPress={leave} />
        </ActionModal>
      </>
    )
  }
  // It would fade for ever.
  const endless = { start() {}, stop() {}, reset() {} }
  // No animation tells that it has ended, so a layer that fades stays mounted, and one found
  // missing was removed without waiting for its fade.
  const timing = jest.spyOn(Animated, 'timing').mockReturnValue(endless)
  renderScreen('Home', Asking)
  for (const [answer, isFading] of [
    ['Stay', true],
    ['Leave', false],
  ] as const) {
    await act(async () => press('Ask'))
    await act(async () => press(answer))
    // `hidden` also finds a button that the accessibility tree leaves out, as it may in a layer
    // that is closing.
    expect(!!screen.queryByRole('button', { name: answer, hidden: true })).toBe(isFading)
  }
  // Later tests wait for layers to go, which needs the real timing back.
  timing.mockRestore()
})

const layers = {
  ActionModal: (
    <ActionModal visible>
      <Text>Layer</Text>
    </ActionModal>
  ),
  AlertDialogComponent: <AlertDialogComponent isModalVisible isNoImage title="Layer" />,
  CommonToolTip: (
    <CommonToolTip
      isVisible
      name="Layer"
      tooltipPX={100}
      tooltipPY={400}
      dynamicHeight={86}
      contentView={<Text>Layer</Text>}
    />
  ),
}

test.each(Object.entries(layers))('%s hides during maintenance, but not from testers', async (_, layer) => {
  const setMaintained = (value: string) =>
    act(() => OfflineSettingService.setRemoteConfig({ isMaintained: { _value: value } }))
  render(layer, { wrapper })
  expect(screen.getByText('Layer')).toBeTruthy()
  setMaintained('true')
  await waitFor(() => expect(screen.queryByText('Layer')).toBeNull())
  // 'true' is still set here: the flag outweighs it, and the layer is back without a wait.
  act(() => OfflineSettingService.setIsInternalTester(true))
  expect(screen.getByText('Layer')).toBeTruthy()
  act(() => OfflineSettingService.setIsInternalTester(false))
  // 'true' hides a layer and 'TRUE' doesn't. With the flag off again, this value alone keeps the
  // layer in sight, and the next one starts from a store that hides nothing.
  setMaintained('TRUE')
  expect(screen.getByText('Layer')).toBeTruthy()
})

test('a tooltip closes at any press and opens again when it is asked for anew', async () => {
  const onHideModal = jest.fn()
  const draw = (isVisible: boolean) => (
    <CommonToolTip
      isVisible={isVisible}
      name="Profile"
      tooltipPX={100}
      tooltipPY={400}
      dynamicHeight={86}
      contentView={<Text>90%</Text>}
      onHideModal={onHideModal}
    />
  )
  const { rerender } = render(draw(true), { wrapper })
  expect(screen.getByRole('dialog', { name: 'Profile' })).toBeTruthy()
  fireEvent.click(screen.getByText('90%'))
  expect(onHideModal).toHaveBeenCalledTimes(1)
  // `isVisible` is still true here: the tooltip closes by itself, before its owner reacts.
  await waitFor(() => expect(screen.queryByText('90%')).toBeNull())
  rerender(draw(false))
  rerender(draw(true))
  expect(screen.getByText('90%')).toBeTruthy()
})

test('whoever hears the screen can close what explains a field', () => {
  const onOkButton = jest.fn()
  // The card has no content, so the button found is the thin one at its end, known by its label.
  render(<TooltipModal visible onOkButton={onOkButton} />, { wrapper })
  press('Close')
  expect(onOkButton).toHaveBeenCalledTimes(1)
})
