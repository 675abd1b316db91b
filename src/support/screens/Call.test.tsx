/*
 * Drives the real navigation with a faked line, to show that the call screen survives being
 * covered by a message but is removed, and its line closed, once the tabs lie above it.
 */
import { act } from '@testing-library/react'

import { answerRequests } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { globalGoBack, globalNavigate, navigationRef, ScreenEnum } from '@/core/navigation'
import * as calls from '@/platform/calls'

import Call from './Call'

// No real line is opened; the test watches close instead.
jest.mock('@/platform/calls', () => ({ openLine: jest.fn() }))

const purchase = { process_id: '1', product_id: 'A', product_name: 'Health', insurer_name: 'PVI' }

test('a call goes on beneath a message, and ends beneath the tabs, from where no way leads back', async () => {
  answerRequests({})
  const close = jest.fn()
  jest.mocked(calls.openLine).mockReturnValue({ call: jest.fn(), close } as unknown as calls.Line)
  renderScreen(ScreenEnum.Tel4VnDialCallScreen, Call)
  const open = () => globalNavigate(ScreenEnum.Tel4VnDialCallScreen, { ...purchase, extension: '7' })
  const read = () => globalNavigate(ScreenEnum.NotificationsDetail, { id: '1' })
  // Starts from a known stack of one route, so the final order can be compared whole.
  await act(async () => navigationRef.reset({ index: 0, routes: [{ name: ScreenEnum.ReviewRegisterFlow }] }))
  // Forgets closings from before the call under test.
  close.mockClear()
  await act(async () => open())
  await act(async () => read())
  await act(async () => globalGoBack())
  // Covers the call a second time, after a return to it.
  await act(async () => read())
  await settle()
  expect(close).not.toHaveBeenCalled()
  await act(async () => globalNavigate(ScreenEnum.Main))
  await settle()
  expect(close).toHaveBeenCalledTimes(1)
  const routes = navigationRef.getRootState()?.routes.map(({ name }) => name)
  // The call is gone from the middle, while the message above it stays.
  expect(routes).toEqual([ScreenEnum.ReviewRegisterFlow, ScreenEnum.NotificationsDetail, ScreenEnum.Main])
})
