/*
 * Checks in tables how the view functions turn a policy record into the words, marks and choices
 * of its card and its page. Many of them answer differently for the two places, so the rows often
 * hold one expectation for each. English is set before each test because the expected texts are
 * English.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import type { PolicyRecord } from './records'
import {
  applicationOf,
  appraisalOf,
  chipOf,
  countdownOf,
  discountOf,
  dueDateOf,
  periodOf,
  premiumOf,
  renewalOf,
  sumInsuredOf,
  watermarkOf,
} from './view'

beforeEach(() => I18n.setLanguage('en'))

const issued = { policyNumber: 'P1' }
const past = { ...issued, policyRenewStatus: 'RENEW_PERIOD_EXPIRE' }

/**
 * What a row expects. A field left out means that nothing is to be shown there.
 */
interface Standing {
  card?: string
  page?: string
  /**
   * The card's chip first, then the page's.
   */
  chips?: (string | undefined)[]
  isMarked?: boolean
}

// An end or a cancellation in status outweighs policyRenewStatus for the watermark. A renewed
// policy that has expired is thus marked, yet still reads 'renewed', because renewalOf looks at
// the renewal first.
test.each<[string, PolicyRecord, Standing]>([
  ['in force', { ...issued, status: 'active' }, {}],
  [
    'to renew',
    { ...issued, status: 'active', policyRenewStatus: 'RENEWABLE' },
    { card: 'renew', page: 'renew' },
  ],
  [
    'expired, whatever its renewal',
    { ...issued, status: 'expired', policyRenewStatus: 'RENEWABLE' },
    { card: 'buyNew', page: 'buyNew', isMarked: true },
  ],
  [
    'expired and too late to renew',
    { ...past, status: 'expired' },
    { card: 'buyNew', page: 'buyNew', chips: ['Expired', 'Expired'], isMarked: true },
  ],
  [
    'in force and too late to renew',
    { ...past, status: 'active' },
    { chips: ['Expired', 'Expired'], isMarked: true },
  ],
  ['cancelled', { ...past, status: 'cancelled' }, { isMarked: true }],
  [
    'renewed',
    { ...issued, status: 'active', policyRenewStatus: 'POLICY_RENEWED' },
    { card: 'renewed', page: 'renewed' },
  ],
  [
    'renewed and expired',
    { ...issued, status: 'expired', policyRenewStatus: 'POLICY_RENEWED' },
    { card: 'renewed', page: 'renewed', isMarked: true },
  ],
  [
    'renewed, not begun',
    { ...issued, policyRenewStatus: 'WAITING_ACTIVE', isRenewPolicy: true },
    { page: 'waiting', chips: ['Renewal Policy', 'Renewal Policy'] },
  ],
  ['an issued renewal', { ...issued, isRenewPolicy: true }, { chips: ['Renewal', 'Renewal Policy'] }],
  ['a begun renewal', { isRenewPolicy: true }, { chips: ['Renewal', undefined] }],
])('a policy %s', (_, policy, { card, page, chips = [], isMarked = false }) => {
  expect(renewalOf(policy, 'card')).toBe(card)
  expect(renewalOf(policy, 'page')).toBe(page)
  // With chips left out both are undefined, which demands that there is no chip.
  const [onCard, onPage] = chips
  expect(chipOf(policy, 'card')?.title).toBe(onCard)
  expect(chipOf(policy, 'page')?.title).toBe(onPage)
  expect(!!watermarkOf(policy)).toBe(isMarked)
})

// The numbers are hours. Up to 24 they are told as hours and are urgent; 25 is rounded down to 1
// day, and 0 is neither urgent nor in hours.
test.each([
  [undefined, undefined, undefined],
  [0, '0 days', false],
  ['1', '1 hour', true],
  [24, '24 hours', true],
  [25, '1 day', false],
  [48, '2 days', false],
])('%j hours to renew read %j', (renewRemainingDays, words, isUrgent) => {
  const countdown = countdownOf({ renewRemainingDays })
  expect(countdown?.isUrgent).toBe(isUrgent)
  // The count is in bold, so the tags are taken out before comparing.
  expect(countdown?.html.replace(/<.*?>/g, '')).toBe(words && `${words} left to renew`)
})

test('amounts that come as texts count like numbers, and what is missing is no discount', () => {
  expect(premiumOf({ premium: '1000', whatYouPay: '900' })).toBe('900 đ')
  expect(premiumOf({ premium: 0 })).toBe('0 đ')
  expect(premiumOf({})).toBe('Pending')
  // A sum insured of 0 counts as unknown, whereas a premium of 0 is a real amount.
  expect(sumInsuredOf({ sumInsured: 0 })).toBe('Pending')
  expect(discountOf({ premium: 1000, whatYouPay: '1000' })).toBe(0)
  // Without whatYouPay the discount is 0, not the whole 1000.
  expect(discountOf({ premium: 1000 })).toBe(0)
  expect(discountOf({ premium: 1000, whatYouPay: '900' })).toBe(100)
})

describe('dates', () => {
  const period = { insuredPeriodFrom: '2025-06-01T08:30:00', insuredPeriodTo: '2026-06-01T08:30:00' }
  // Period and life layout look the product up in planConfigs first, so BY_DAY and LIFE must be in
  // both settings. The due date checks carrierProductId directly, so BV-NAUVL05 needs no plan.
  beforeEach(() =>
    OfflineSettingService.setRemoteConfig({
      planConfigs: { _value: JSON.stringify([{ productId: 'BY_DAY' }, { productId: 'LIFE' }]) },
      generalSetting: {
        _value: JSON.stringify({
          listProductDueDayNotShowTime: ['BY_DAY'],
          listProductLifeDifferentUI: ['LIFE'],
          productShowPaymentDueDay: ['LIFE', 'BV-NAUVL05'],
        }),
      },
    }),
  )

  // The page breaks the line once the policy has a display status. Riders then drop the times: of
  // '0' and '7' only '7' counts as a rider.
  test.each<[PolicyRecord, string | undefined, string]>([
    [{}, 'From 01/06/2025 08:30\nto 01/06/2026 08:30', 'From 01/06/2025 08:30 to 01/06/2026 08:30'],
    [{ carrierProductId: 'BY_DAY' }, '01/06/2025 - 01/06/2026', '01/06/2025 - 01/06/2026'],
    [
      { policyRenewStatus: 'RENEWABLE' },
      'From 01/06/2025 08:30\nto 01/06/2026 08:30',
      'From 01/06/2025 08:30\nto 01/06/2026 08:30',
    ],
    [
      { policyRenewStatus: 'RENEWABLE', riderOptedList: ['0', '7'] },
      'From 01/06/2025 08:30\nto 01/06/2026 08:30',
      'From 01/06/2025\nto 01/06/2026',
    ],
    [
      { policyRenewStatus: 'RENEWABLE', carrierProductId: 'LIFE' },
      'From 01/06/2025 08:30\nto 01/06/2026 08:30',
      '01/06/2025\n- 01/06/2026',
    ],
    [{ insuredPeriodTo: undefined }, undefined, '--'],
  ])('the period of %j', (policy, onCard, onPage) => {
    // The row is spread last, so its undefined insuredPeriodTo wipes out the shared one.
    expect(periodOf({ ...period, ...policy }, 'card')).toBe(onCard)
    expect(periodOf({ ...period, ...policy }, 'page')).toBe(onPage)
  })

  // The card needs the product in the setting, the page a policy in renewal. BV-NAUVL05 reads
  // Pending on the card even with a date.
  test.each<[PolicyRecord, string | undefined, string | undefined]>([
    [{ carrierProductId: 'LIFE', paymentDueDate: '2025-07-01' }, '01/07/2025', undefined],
    [{ carrierProductId: 'BV-NAUVL05', paymentDueDate: '2025-07-01' }, 'Pending', undefined],
    [{ carrierProductId: 'LIFE', policyRenewStatus: 'RENEWABLE' }, '--', '--'],
    [{ carrierProductId: 'LIFE' }, undefined, undefined],
    [{ policyRenewStatus: 'RENEWABLE', paymentDueDate: '2025-07-01' }, undefined, '01/07/2025'],
  ])('the next payment of %j', (policy, onCard, onPage) => {
    expect(dueDateOf(policy, 'card')).toBe(onCard)
    expect(dueDateOf(policy, 'page')).toBe(onPage)
  })
})

// A rejected car can only be discarded, one still being looked at only continued.
test.each([
  [undefined, true, true],
  ['APPROVED', true, true],
  ['PROCESSING', true, false],
  ['PENDING', true, false],
  ['REJECTED', false, true],
])('an application whose car is %s', (callbackStatus, canContinue, canDiscard) => {
  // The stage comes as a text and is made a number; 2.5 stands at 50 percent, hence the share of
  // 0.5.
  const application = { carrierProductId: 'XE_PD', callbackStatus, currentProcessStage: '2.5' }
  expect(applicationOf(application)).toMatchObject({ share: 0.5, canContinue, canDiscard })
  expect(!!appraisalOf(application)).toBe(!!callbackStatus)
  // A policy number makes it a policy, and so no application any more.
  expect(applicationOf({ ...application, ...issued })).toBeUndefined()
})
