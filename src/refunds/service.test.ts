/*
 * Checks how sending a bank account is judged when the backend's answer is good, lost, malformed
 * or a refusal. Both tests answer two paths, the update and the refund read back after it, and
 * then look at where the user ends up or what the service returns, and at whether a toast appears.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { navigationRef, ScreenEnum } from '@/core/navigation'
import { endSession, holdTokens } from '@/core/session'
import { getToast, hideToast } from '@/core/toast'

import { RefundFlowService } from './service'

/**
 * The bank name differs from the one in the account below, so a refund that took the account can
 * be told from one that didn't.
 */
const refund = { ebaoPolicyNo: '7', bankName: 'Old bank' }
const account = { bankName: 'New bank', accountNumber: '123', accountHolder: 'AN' }

beforeEach(() => {
  // A toast left over from one test would be counted in the next.
  hideToast()
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
})
afterEach(() => endSession('clear'))

test.each<[string, Reply | undefined, object, boolean]>([
  ['it is answered', { body: { data: { ...refund, ...account } } }, refund, true],
  ['the answer got lost', undefined, { ...refund, ...account }, true],
  ['the answer makes no sense', { body: { data: [] } }, { ...refund, ...account }, true],
  ['it got lost itself', undefined, refund, false],
  ['it is refused', { status: 400, body: { error: { code: 400 } } }, refund, false],
])('an account counts as told by what the backend holds: %s', async (_, reply, held, isTold) => {
  // `held` is what reading the refund back gives, and it decides once the update brings no usable
  // answer. In the first row it is still the old refund, which shows that a good answer to the
  // update is enough by itself.
  answerRequests({
    '/crm-refund/update': () => {
      // Throwing makes the request itself fail, as a lost connection does, whereas a status of 400
      // still is an answer.
      if (!reply) throw new TypeError('Network request failed')
      return reply
    },
    '/crm-refund/7': { body: { data: held } },
  })
  const { data } = await RefundFlowService.updateCrmRefund(refund, account)
  expect(data).toEqual(isTold ? { ...refund, ...account } : undefined)
  expect(!!getToast()).toBe(!isTold)
})

test('whoever has told another account on another phone is shown that one', async () => {
  // The account is complete but differs from the one being sent, so the update can't count as
  // taken.
  const held = { ...refund, cancellationDate: '2026-12-22T07:00:00', accountNumber: '9', accountHolder: 'BA' }
  answerRequests({
    '/crm-refund/update': { status: 400, body: { error: { code: 400 } } },
    '/crm-refund/7': { body: { data: held } },
  })
  // The service moves the navigation by itself, so a screen is mounted first for the route to be
  // read afterwards.
  renderScreen(ScreenEnum.Home, () => null)
  await act(() => RefundFlowService.updateCrmRefund(refund, account))
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RefundDetailScreen',
    params: { refund: held },
  })
  // The page with the other account takes the place of an error message.
  expect(getToast()).toBeUndefined()
})
