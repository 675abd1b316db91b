/*
 * Runs one table of refunds through the step and through the status derived from it, so that both
 * are pinned together from a missing refund to a paid one.
 */
import { getRefundCurrentStep, getRefundCurrentStepStatus } from './refundStep'

const cancelled = { cancellationDate: '2025-01-05', accountNumber: '1', bankName: 'B', accountHolder: 'A' }

test.each([
  [undefined, 1, 'inProgress'],
  [{}, 1, 'inProgress'],
  [{ ...cancelled, bankName: '  ' }, 2, 'profileBankInformation'],
  [cancelled, 3, 'inProgress'],
  [{ ...cancelled, refundDate: ' ' }, 3, 'inProgress'],
  [{ ...cancelled, refundDate: '2025-02-05' }, 4, 'completed'],
])('the refund %j is at step %i', (refund, step, status) => {
  expect(getRefundCurrentStep(refund)).toBe(step)
  expect(getRefundCurrentStepStatus(refund)).toBe(status)
})
