/*
 * Checks that a user who forgot the mPIN gets a code only for the number already known to the app,
 * however it is written. Each test opens the screen with that number, types one and looks at the
 * request, the next screen or the alert.
 */
import { screen } from '@testing-library/react'

import { I18n } from '@/i18n'

import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import RecoverPassword from './RecoverPassword'

const SEND = '/auth/generate-otp'

async function recover(currentPhone: string, typed: string) {
  I18n.setLanguage('en')
  await openScreen('RecoverPassword', RecoverPassword, { currentPhone })
  await type('Phone Number', typed)
  await press('Continue')
}

// 0912345678 and 84912345678 differ only in their prefix and must match both ways round. The
// second row shows that a 429 leads on to the code as well.
test.each([
  ['0912345678', '84912345678', { data: { success: true } }],
  ['84912345678', '0912345678', refusal(429)],
])('the number %s is the same as %s, and gets a code', async (currentPhone, typed, reply) => {
  const sent = fakeBackend({ [SEND]: reply })
  await recover(currentPhone, typed)
  expect(sent[0]?.body).toMatchObject({ mobileNumber: '+84912345678', journeyType: 'resetMpin' })
  const params = { type: 'RecoverPassword', phoneNumber: typed }
  expect(shownScreen()).toEqual({ name: 'LogInOTP', params })
})

test('only the end of the number is shown, and another one is not accepted', async () => {
  // The numbers differ in the last digit alone, and the mismatch is found before anything is sent.
  const sent = fakeBackend({})
  await recover('84912345678', '0912345679')
  expect(document.body.textContent).toContain('*******5678')
  expect(screen.getByRole('alert').textContent).toBe('Phone number is not matched')
  expect(sent).toEqual([])
})

test('a number that the backend does not know is called wrong', async () => {
  fakeBackend({ [SEND]: refusal(404) })
  await recover('0912345678', '0912345678')
  expect(screen.getByRole('alert').textContent).toBe('Incorrect phone number, please try again.')
})
