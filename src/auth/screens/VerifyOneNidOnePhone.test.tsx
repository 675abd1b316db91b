import { screen } from '@testing-library/react'

import { I18n } from '@/i18n'

import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, settle, shownScreen, type } from '@/components/testing/screens'
import VerifyOneNidOnePhone from './VerifyOneNidOnePhone'

const CHECK = '/auth/validate-nid'
const FIELD = 'NID/ Citizen Card Number'
const VERIFY = 'Verify NID/Citizen Card'
const wrong = (remainingNumberOfAttemps: number | null) =>
  refusal(400, 'NATIONAL_ID_NOT_EXISTED(400023)', { remainingNumberOfAttemps })

async function open(params: object = {}) {
  I18n.setLanguage('en')
  const policy = { policyId: 'P1', productId: '10014', register: 'Ngô Thanh Tùng' }
  const known = { mobileNumber: '+84909123123', otp: '123456', ...policy, ...params }
  await openScreen('VerifyOneNidOnePhoneScreen', VerifyOneNidOnePhone, known)
}

const isReady = () => screen.getByRole('button', { name: VERIFY }).getAttribute('aria-disabled') !== 'true'

test('an ID has the digits of one of the two cards', async () => {
  await open()
  const lengths = []
  for (const length of [8, 9, 10, 11, 12]) {
    await type(FIELD, '1'.repeat(length))
    if (isReady()) lengths.push(length)
  }
  expect(lengths).toEqual([9, 12])
})

test('the backend counts the tries, and without any left there is only the way back', async () => {
  fakeBackend({ [CHECK]: [wrong(3), wrong(null), refusal(429, 'VALIDATE_NID_TOO_MANY_REQUEST(429005)')] })
  await open()
  await type(FIELD, '079085001111')
  await press(VERIFY)
  expect(document.body.textContent).toContain('You have 3 verify attempts remain.')

  await settle(1500)
  await press(VERIFY)
  expect(document.body.textContent).toContain('You have 2 verify attempts remain.')

  await settle(1500)
  await press(VERIFY)
  expect(screen.getByLabelText<HTMLInputElement>(/NID/).readOnly).toBe(true)
  await press('Back to Welcome Screen')
  expect(shownScreen().name).toBe('LogIn')
})

test('a code that has run out meanwhile is replaced by a new one', async () => {
  const sent = fakeBackend({
    [CHECK]: refusal(400, 'INVALID_OTP_ERROR(400004)'),
    '/auth/generate-otp': { data: { success: true } },
  })
  await open({ providerKey: 'key' })
  await type(FIELD, '079085001234')
  await press(VERIFY)
  expect(sent.at(-1)).toMatchObject({
    path: '/auth/generate-otp',
    body: { mobileNumber: '+84909123123' },
  })
  const params = { type: 'Register', phoneNumber: '0909123123', providerKey: 'key' }
  expect(shownScreen()).toMatchObject({ name: 'LogInOTP', params })
})

test('the right ID goes on with the registration', async () => {
  const tokens = { accessToken: 'access', refreshToken: 'refresh' }
  const sent = fakeBackend({ [CHECK]: { data: { success: true, ...tokens } } })
  await open({ providerKey: 'key', providerType: 'google' })
  await type(FIELD, '079085001234')
  await press(VERIFY)
  expect(sent[0]?.body).toMatchObject({
    mobileNumber: '+84909123123',
    otpCode: '123456',
    nationalId: '079085001234',
    policyId: 'P1',
    journeyType: 'socialRegister',
    providerKey: 'key',
  })
  expect(shownScreen()).toMatchObject({ name: 'BasicInfo', params: { nid: '079085001234', ...tokens } })
})
