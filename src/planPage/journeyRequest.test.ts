/*
 * Checks what the backend is told when a purchase begins: the plan itself, the answers that
 * concern its product, riders with their premium, and the codes of a campaign. Each test changes a
 * few fields of one default purchase, while settings and told answers are laid down afresh before
 * each.
 */
import { beginTelling } from '@/answers'
import { OfflineSettingService } from '@/backend'

import { journeyRequestOf, type Purchase } from './journeyRequest'

const plan = { planId: '1', productId: 'P', subCategoryId: '12', categoryId: '2', insurerKey: 'BMI' }
const rider = { riderOpted: '1' }

const request = (purchase: Partial<Purchase> = {}) =>
  journeyRequestOf({
    plan,
    isFirstGeneration: false,
    chosen: [],
    employees: undefined,
    premium: 500,
    campaign: undefined,
    ...purchase,
  })

beforeEach(() => {
  // The settings decide which answers count: P asks for the insured person and takes riders, 30009
  // asks for employees.
  const setting = {
    productsNeedValidateAgeOrGender: ['P'],
    productsNeedRider: ['P'],
    productsShowEmployeeNo: ['30009'],
  }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  beginTelling(plan.subCategoryId)({
    insuredPerson: { gender: 'F', dob: '1990-05-06' },
    employees: { numberEmployee: 25 },
  })
})

/**
 * The same person as told above; the date of birth goes out under another name.
 */
const person = { gender: 'F', dateOfBirth: '1990-05-06' }

test('riders go out with the premium that includes them, and none without', () => {
  // The default premium of 500 is left out, as no rider is chosen.
  expect(request()).toEqual({ ...plan, GroupSize: 1, ...person })
  expect(request({ chosen: [rider] })).toEqual({
    ...plan,
    GroupSize: 1,
    ...person,
    premium: 500,
    riderDetailsList: [rider],
  })
})

test('an older page sends neither riders nor premium', () => {
  expect(request({ isFirstGeneration: true, chosen: [rider] })).toEqual({ ...plan, ...person })
})

test('the number of employees counts for those products alone that ask for it', () => {
  // The told 25 replaces the usual group size of 1.
  expect(request({ plan: { ...plan, productId: '30009' } })).toMatchObject({ GroupSize: 25 })
  expect(request({ plan: { ...plan, productId: 'another' } })).toMatchObject({ GroupSize: 1 })
})

test('a shop tells who works there once they have a package', () => {
  const shop = { plan: { ...plan, productId: 'SEP' }, employees: 5 }
  // Without a chosen package the 5 employees go out as 0.
  expect(request(shop)).toEqual({ ...shop.plan, numberofEmployees: 0 })
  const chosen = [{ riderOpted: '20', productElementCode: 'SEP-E1' }]
  expect(request({ ...shop, chosen })).toEqual({
    ...shop.plan,
    numberofEmployees: 5,
    riderPlanId: 'SEP-E1',
    riderId: '20',
  })
})

describe('a campaign gives its codes', () => {
  const promoted = { promotionCodes: ['HELLO'], referralCode: 'TAV1' }
  const campaignFor = (value?: unknown) => ({
    labels: [{ key: 'includedProductId', value }],
    promoCode: 'HELLO',
    referrerData: [{ referralCode: 'TAV1' }],
  })

  // Ids are compared whole. Commas, semicolons and spaces part them, while a hyphen, dot or
  // underscore belongs to the id: "SUCKHOE-CSP" doesn't name CSP, nor does "10002" name 1000.
  test.each<[unknown, string, object]>([
    ['CSP_OPES,CSP', 'CSP', promoted],
    ['CSP_OPES; CN.6', 'CN.6', promoted],
    [['CSP'], 'CSP', promoted],
    ['CSP_OPES', 'CSP', {}],
    ['SUCKHOE-CSP', 'CSP', {}],
    ['10002', '1000', {}],
    [undefined, 'CSP', {}],
  ])('for %j, to %s', (value, productId, codes) => {
    const { source, promotionCodes, referralCode } = request({
      plan: { ...plan, productId },
      campaign: campaignFor(value),
    })
    // The source goes out with any campaign, even one that doesn't name the product.
    expect(source).toBe('MGM')
    expect({ promotionCodes, referralCode }).toEqual({
      promotionCodes: undefined,
      referralCode: undefined,
      ...codes,
    })
  })

  test('and nothing where there is none', () => {
    expect(request()).not.toHaveProperty('source')
  })
})
