/** @jest-environment node */
import { openSandbox } from './testing.ts'

const sandbox = openSandbox()
let token: string

const get = (path: string) => sandbox.call(`GET /referral-program${path}`, { token })

// Signs in anew before each test, since the second one replaces the shared token with that of
// another user.
beforeEach(async () => {
  token = await sandbox.signIn('+84912345678')
})

test('a friend who registers with the code stands in the list, and can be reminded of the first policy', async () => {
  const { referrerData, referralData } = (await get('')).data
  expect(referrerData).toEqual({
    referralCode: 'TAV000001001',
    sharedCount: 12,
    purchaseCount: 1,
    rewardCount: 1,
  })

  const mobileNumber = '+84933000111'
  await sandbox.call('POST /auth/generate-otp', { body: { mobileNumber } })
  const otpCode = (await sandbox.call('GET /sandbox/codes')).content[mobileNumber]
  const { referralCode } = referrerData
  // The code goes along with the one-time password, which ties the new number to its referrer at
  // registration.
  await sandbox.call('POST /auth/validate-otp', { body: { mobileNumber, otpCode, referralCode } })

  // The list was read before the friend registered, so its old length is the index of the entry
  // added since: after three entries, the new one stands at index 3.
  const newest = async () => (await get('')).data.referralData[referralData.length]
  const { referralMobileNumber, stages } = await newest()
  expect(referralMobileNumber).toBe(mobileNumber)
  expect(stages[1]).toMatchObject({ name: 'REFERRAL_PURCHASING_STAGE', status: 'CREATED' })
  expect(stages[1].notifyAt).toBeUndefined()

  expect((await get(`/referral/notify/${stages[1].id}`)).data).toBeTruthy()
  // A precision of -5 allows a difference of just under 50,000 milliseconds, enough for the time
  // that the calls take.
  expect(Date.parse((await newest()).stages[1].notifyAt)).toBeCloseTo(Date.now(), -5)
})

test('a code leads to its owner and the campaign, but not for the owner', async () => {
  // The user's own code and one that nobody has are refused with the same reason.
  expect((await get('/campaign/TAV000001001')).reason).toBe('REFERRAL_RULE_VIOLATION(400053)')
  expect((await get('/campaign/TAV999999999')).reason).toBe('REFERRAL_RULE_VIOLATION(400053)')

  // The code refused above is now accepted, because somebody else asks.
  token = await sandbox.signIn('+84355667788')
  const { promoCode, labels } = (await get('/campaign/TAV000001001')).data
  expect(labels).toContainEqual({ key: 'mgmPromotion', value: 'yes' })
  expect((await get('/referrer/TAV000001001')).data).toMatchObject({
    name: 'Nguyễn Minh Anh',
    rewardData: { promoCode },
  })
  expect((await get('/campaign')).data.referrerData).toEqual([{ referralCode: 'TAV000001001' }])
})
