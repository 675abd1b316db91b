/*
 * Checks how a refund's fields decide its step, and how the step and the channel decide what is
 * shown.
 */
import { I18n } from '@/i18n'

import { getRefundCurrentStep, viewRefund } from './record'

/**
 * Holds all that step 3 needs, so that a case can change one field and show its effect.
 */
const cancelled = { cancellationDate: '2025-01-05', accountNumber: '1', bankName: 'B', accountHolder: 'A' }

// Blank text counts as missing: a bank name of two spaces gives step 2, and a refund date of one
// space does not make it paid.
test.each([
  [undefined, 1],
  [{}, 1],
  [{ ...cancelled, bankName: '  ' }, 2],
  [{ ...cancelled, accountHolder: null }, 2],
  [cancelled, 3],
  [{ ...cancelled, refundDate: ' ' }, 3],
  [{ ...cancelled, refundDate: '2025-02-05' }, 4],
])('the refund %j is at step %i', (refund, step) => {
  expect(getRefundCurrentStep(refund)).toBe(step)
})

const partner = { refundChannelName: 'PARTNER', refundPaymentChannel: 'MoMo' }

// A partner's refund without an account is step 2 by its own fields but shown as step 3. Its
// account rows still follow the former, so they stay hidden.
test.each([
  [
    { ...cancelled, bankName: '' },
    { step: 2, lacksAccount: true, asksForAccount: true, hasAccountRows: false },
  ],
  [{}, { step: 1, lacksAccount: false, asksForAccount: true, hasAccountRows: true }],
  [
    { ...cancelled, cancellationDate: '' },
    { step: 1, asksForAccount: false },
  ],
  [
    { ...partner, cancellationDate: '2025-01-05' },
    { step: 3, asksForAccount: false, hasAccountRows: false },
  ],
  [
    { ...partner, ...cancelled },
    { step: 3, hasAccountRows: true, channel: I18n.refundByPartner, payer: 'MoMo' },
  ],
  [{ refundChannelName: 'Partner' }, { payer: I18n.refundByPartner }],
  [{ refundDate: '2025-02-05' }, { isPaid: true, asksForAccount: false }],
  [{ refundChannelName: 'Orvanta' }, { channel: I18n.tavaro24 }],
  [{ refundChannelName: 'insurer' }, { isInsurer: true, channel: I18n.insurer }],
])('%j is shown as %j', (refund, view) => {
  // Compares only the fields that a case names.
  expect(viewRefund(refund)).toMatchObject(view)
})
