/*
 * Tests the agent password screen through its visible controls, against a fake backend that
 * records the requests. They cover the buyer's confirmation, a lost answer and the counting of
 * tries. Time is faked, so the pauses between presses and the countdowns cost no real waiting.
 */
import { act, screen } from '@testing-library/react'

import { tokenOf } from '@/backend/testing'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import VerifyAgentPassword from './VerifyAgentPassword'

const VERIFY = '/payment/validate-agent-otp'
const CHECK = '/payment/check'
const PASSWORD = 'Payment OTP'
const unpaid = { data: { isSuccess: false } }

/** A button takes no second press at once. */
const BETWEEN_PRESSES = 1500

/**
 * The given replies come after the default, so a test can replace the unpaid check. The returned
 * list fills up as requests are sent.
 */
async function open(replies: Parameters<typeof fakeBackend>[0]) {
  const sent = fakeBackend({ [CHECK]: unpaid, ...replies })
  const data = { billId: '1', agentCode: 'A1', agentEmail: 'lan@agents.vn' }
  await openScreen('VerifyAgentPasswordScreen', VerifyAgentPassword, { data })
  return sent
}

async function submit(password = '123456') {
  await type(PASSWORD, password)
  await press('Continue')
  // Without this pause the next submit would fall into the time in which the button ignores a
  // press.
  await act(() => jest.advanceTimersByTimeAsync(BETWEEN_PRESSES))
}

const confirm = () => press(/I confirm that I have paid/, 'checkbox')
const fault = () => screen.queryByRole('alert')?.textContent

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true })
  I18n.setLanguage('en')
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
})
afterEach(() => {
  jest.useRealTimers()
  hideToast()
  endSession('clear')
})

test('the password is sent only once the buyer confirms that the agent was paid', async () => {
  const sent = await open({ [VERIFY]: { data: { success: true } } })
  await submit()
  expect(sent).toEqual([])
  await confirm()
  await submit()
  // The array has to match in length too, so exactly one request was sent and no payment check
  // followed the success.
  expect(sent).toMatchObject([{ path: VERIFY, body: { agentEmail: 'lan@agents.vn', otpCode: '123456' } }])
  expect(shownScreen().name).toBe('CashToAgentIsProcessingScreen')
})

test('a right password whose answer got lost counts as paid', async () => {
  await open({ [VERIFY]: 'unreachable', [CHECK]: { data: { isSuccess: true } } })
  await confirm()
  await submit()
  expect(shownScreen().name).toBe('PaymentProgressing')
})

test('only a refused password uses up a try, and the fifth one ends them', async () => {
  // The replies are used in order: the first two submits get no clear no, and the refusal with 400
  // has to serve for all five after them.
  await open({ [VERIFY]: ['unreachable', refusal(500), refusal(400)] })
  await confirm()
  await submit()
  await submit()
  expect(fault()).toBeUndefined()
  // Four refusals count down from 4 to 1; the fifth, below, opens the other screen instead.
  for (const left of [4, 3, 2, 1]) {
    await submit()
    expect(fault()).toBe(`Wrong OTP, you have ${left} attempts remain`)
  }
  await submit()
  expect(shownScreen()).toEqual({
    name: 'ExceededPasswordAgentScreen',
    params: { billId: '1', agentCode: 'A1' },
  })
})
