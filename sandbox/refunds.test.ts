/** @jest-environment node */
import { openSandbox } from './testing.ts'

const DAY = 86_400_000

const sandbox = openSandbox()
let token: string

const get = (path: string) => sandbox.call(`GET ${path}`, { token })
const post = (path: string, body: object) => sandbox.call(`POST ${path}`, { token, body })

beforeEach(async () => {
  token = await sandbox.signIn('+84912345678')
})

test('the money for a cancelled policy goes to the account that its holder tells, once', async () => {
  const { data: refunds } = await get('/crm-refund')
  const waiting = refunds.find(
    ({ refundChannelName }: { refundChannelName: string }) => refundChannelName === 'Orvanta',
  )
  const path = `/crm-refund/${waiting.ebaoPolicyNo}`
  expect((await get(path)).data).toEqual(waiting)
  // As long as no account is known, both times are undefined in the refund, and the record shows
  // them as empty strings.
  expect(waiting).toMatchObject({ refundSubmittedAt: '', refundDate: '' })

  const account = { bankName: 'Ngân hàng Á Châu', accountNumber: '12345', accountHolder: 'Nguyen Minh Anh' }
  const { ebaoPolicyNo } = waiting
  expect((await post('/crm-refund/update', { ebaoPolicyNo, ...account })).data).toMatchObject(account)
  // Even the same account is refused the second time: the first answer is final.
  expect((await post('/crm-refund/update', { ebaoPolicyNo, ...account })).reason).toBe(
    'CANCEL_POLICY_FINALIZED(400028)',
  )

  // The transfer takes five days and counts as done only after them, so six are enough.
  await post('/sandbox/clock', { ahead: 6 * DAY })
  // Access tokens last 24 hours by the sandbox's clock, so the one from before the jump no longer
  // holds.
  token = await sandbox.signIn('+84912345678')
  expect((await get(path)).data.refundDate).toBeTruthy()
  const { cancelled } = (await get('/user/policies')).data
  expect(cancelled.cancelledPolicy).toContainEqual(
    expect.objectContaining({ refundData: expect.objectContaining({ ebaoPolicyNo, ...account }) }),
  )
})

test('whoever gets money back is told of it', async () => {
  // Nothing is sent to a user without a device token, so one is registered before the policy is
  // cancelled.
  await post('/partners/engagement', { profile: { UserId: '1001' }, pushToken: 'my-phone' })
  const { policyNumber } = (await get('/user/policies')).data.active.activePolicy[0]
  await post('/sandbox/cancellations', { policyNumber })
  const account = { bankName: 'Ngân hàng Á Châu', accountNumber: '12345', accountHolder: 'Nguyen Minh Anh' }
  // The transfer time runs from here and not from the cancellation, so the first message comes at
  // once and the second has to wait.
  await post('/crm-refund/update', { ebaoPolicyNo: policyNumber, ...account })
  const messages = async () => (await sandbox.call('GET /sandbox')).content
  expect(await messages()).toContain('Hợp đồng đã được hủy')
  expect(await messages()).not.toContain('Tiền hoàn phí đã được chuyển')
  await post('/sandbox/clock', { ahead: 6 * DAY })
  // Nobody has to trigger the payment: due refunds are settled before any request is answered,
  // including the one that reads this page. It needs no token either, so there is no new sign-in
  // after the jump.
  expect(await messages()).toContain('Tiền hoàn phí đã được chuyển')
})
