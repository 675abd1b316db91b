/*
 * Runs the login screen against a faked backend and checks where the user ends up. The shared
 * helper signIn fills in the form the way a user does, and each test then reads the shown screen,
 * the toast or the requests that were recorded. The last test leaves the backend out and looks
 * only at how the field judges a number while it changes.
 */
import { screen } from '@testing-library/react'

import { KeyStorageEnum } from '@/core/constants'
import { endSession } from '@/core/session'
import { hideToast, getToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import LogIn from './LogIn'

const GENERATE = '/auth/generate-otp'
const phoneNumber = '0912345678'

// Session, toast and language outlive a single test, so they are put back before each one.
beforeEach(async () => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
})

/**
 * The order matters: Continue stays disabled until the number is right and the consent is ticked.
 */
async function signIn() {
  await openScreen('LogIn', LogIn)
  await type('Phone Number', phoneNumber)
  await press(/I agree/, 'checkbox')
  await press('Continue')
}

const toMPin = { name: 'LogInMPin', params: { phoneNumber, mpinCounter: 2 } }
const toCode = { name: 'LogInOTP', params: { phoneNumber, type: 'Register' } }

// Replies in a list answer successive requests to the same path, so the rows with two replies need
// the screen to ask twice. In the last of those, the 404 to the second request still ends at the
// registration code.
test.each([
  ['a known user goes on with the mPIN', [{ data: { isMpinSet: true, mpinCounter: 2 } }], toMPin],
  ['a newcomer gets a code', [{ data: { success: true, isMpinSet: false } }], toCode],
  ['a code was sent a moment ago', [refusal(429)], toCode],
  ['a code is asked for once more', [{ data: { success: false } }, { data: { success: true } }], toCode],
  [
    'nobody has an mPIN to reset: a newcomer',
    [{ data: { success: false } }, refusal(404, 'USER_NOT_EXIST(404001)')],
    toCode,
  ],
  [
    'the account lives on another phone',
    [refusal(409, 'ENTITY_EXISTED(409000)')],
    { name: 'WarningOneDevice', params: undefined },
  ],
])('%s', async (_, replies, expected) => {
  const sent = fakeBackend({ [GENERATE]: replies })
  await signIn()
  // The number is typed as 0912345678 and sent as +84912345678, while the params of the next
  // screen keep it as typed.
  expect(sent[0]?.body).toMatchObject({ mobileNumber: '+84912345678' })
  expect(shownScreen()).toEqual(expected)
})

test('a refusal is told by its code, and the screen stays', async () => {
  fakeBackend({ [GENERATE]: refusal(400) })
  await signIn()
  expect(getToast()).toMatchObject({ text1: 'Bad Request', text2: 'Contact' })
  expect(shownScreen().name).toBe('LogIn')
})

test('nobody is asked for a code that was not sent', async () => {
  // The reply has neither success nor isMpinSet, so it gives no ground for moving on.
  fakeBackend({ [GENERATE]: { data: {} } })
  await signIn()
  expect(shownScreen().name).toBe('LogIn')
  expect(getToast()).toBeDefined()
})

test('without a network the screen stays as it was', async () => {
  const sent = fakeBackend({})
  await asyncStorage.setItem(KeyStorageEnum.NETWORK_IS_CONNECTED, 'false')
  await signIn()
  // The flag goes before the expectations, so that one which fails can't leave later tests
  // offline.
  await asyncStorage.removeItem(KeyStorageEnum.NETWORK_IS_CONNECTED)
  expect(sent).toEqual([])
  expect(getToast()?.text1).toBe('Network connection lost')
  expect(shownScreen().name).toBe('LogIn')
  expect(screen.getByLabelText('Phone Number')).toHaveProperty('value', phoneNumber)
})

test('finds fault with a number once it has been as long as a whole one', async () => {
  await openScreen('LogIn', LogIn)
  // Nine digits are still taken as unfinished and draw no alert; the tenth makes the number whole,
  // and wrong. Emptying the field then changes the message, and a number with +84 and spaces
  // clears it.
  await type('Phone Number', '491234567')
  expect(screen.queryByRole('alert')).toBeNull()
  await type('Phone Number', '4912345678')
  expect(screen.getByRole('alert').textContent).toBe('Phone number is invalid')
  await type('Phone Number', '')
  expect(screen.getByRole('alert').textContent).toBe('Phone number is required')
  await type('Phone Number', '+84 912 345 678')
  expect(screen.queryByRole('alert')).toBeNull()
})
