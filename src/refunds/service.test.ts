import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { endSession, holdTokens } from '@/core/session'
import { getToast, hideToast } from '@/core/toast'

import { RefundFlowService } from './service'

const refund = { ebaoPolicyNo: '7', bankName: 'Old bank' }
const account = { bankName: 'New bank', accountNumber: '123', accountHolder: 'AN' }

beforeEach(() => {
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
  answerRequests({
    '/crm-refund/update': () => {
      if (!reply) throw new TypeError('Network request failed')
      return reply
    },
    '/crm-refund/7': { body: { data: held } },
  })
  const { data } = await RefundFlowService.updateCrmRefund(refund, account)
  expect(data).toEqual(isTold ? { ...refund, ...account } : undefined)
  expect(!!getToast()).toBe(!isTold)
})
