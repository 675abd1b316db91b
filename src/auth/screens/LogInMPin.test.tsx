/*
 * Checks how an mPIN is judged and what follows: a signed-in session, a countdown to the lock, or
 * a toast that leaves the entry alone. Two backend paths can answer, one by phone number and one
 * by a token from an earlier visit, and the last tests settle which of them is asked. Tests that
 * need such a token first store it and load the profile, because the screen compares the profile's
 * number with the one signing in.
 */
import { screen } from '@testing-library/react'

import { GeneralInformationService } from '@/backend'
import { tokenOf } from '@/backend/testing'
import { endSession, getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import { BiometricSettingSelector } from '../biometrics'
import { AuthenticationService } from '../service'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import LogInMPin from './LogInMPin'

const BY_PHONE = '/auth/validate-mpin-phone'
const BY_TOKEN = '/auth/validate-mpin'
const mobileNumber = '+84912345678'
/**
 * The access token is built by tokenOf because the tests by token need one that passes the
 * screen's validity check.
 */
const tokens = { accessToken: tokenOf('7'), refreshToken: 'renewal' }
const profile = { data: { userProfile: { name: 'Minh Anh', mobileNumber } } }

beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
})

/**
 * Leaves mpinCounter out unless a test gives it, so by default the screen opens without any count
 * of tries. Params given by a test win over the default number.
 */
const open = (params: object = {}) =>
  openScreen('LogInMPin', LogInMPin, { phoneNumber: '0912345678', ...params })
/**
 * Looks the field up at each call, so the value and the lock are read as they are after the latest
 * step.
 */
const entry = () => screen.getByLabelText<HTMLInputElement>('Sign In')

test('the right mPIN lets the user in, and biometrics follow what the backend says', async () => {
  const sent = fakeBackend({
    [BY_PHONE]: { data: { mpinMatched: true, mpinCounter: 0, biometricLogin: true, ...tokens } },
    '/user/profile': profile,
  })
  await open()
  // Five digits send nothing; the sixth sends the mPIN without any button.
  await type('Sign In', '12345')
  expect(sent).toEqual([])
  await type('Sign In', '123456')
  expect(sent[0]?.body).toMatchObject({ mpin: '123456', mobileNumber })
  expect(getSession()).toBe('signedIn')
  expect(BiometricSettingSelector.approveUseBiometrics(RootStore.getState())).toBe(true)
})

test('nobody is let in without tokens', async () => {
  // The mPIN matches, but the refresh token is missing, and that is enough to keep the session a
  // guest's.
  fakeBackend({ [BY_PHONE]: { data: { mpinMatched: true, accessToken: tokens.accessToken } } })
  await open()
  await type('Sign In', '123456')
  expect(getSession()).toBe('guest')
  expect(getToast()).toBeDefined()
})

test('wrong ones are counted down to the lock, which leaves the way to a new mPIN', async () => {
  // Two replies for two entries, with five tries in all: a count of 4 leaves 1, shown as 01, and a
  // count of 5 leaves 0, which locks the field. The 3 given on opening shows no alert, as only a
  // full count matters before the first entry.
  const wrong = [4, 5].map((mpinCounter) => ({ data: { mpinMatched: false, mpinCounter } }))
  fakeBackend({ [BY_PHONE]: wrong })
  await open({ mpinCounter: 3 })
  expect(screen.queryByRole('alert')).toBeNull()
  await type('Sign In', '111111')
  expect(screen.getByRole('alert').textContent).toContain('You have 01 mPin attempts remain.')
  expect(entry().value).toBe('')

  await type('Sign In', '222222')
  expect(screen.getByRole('alert').textContent).toContain('exceeded the number of attempts')
  expect(entry().readOnly).toBe(true)
  await press('Recover mPin')
  expect(shownScreen()).toEqual({ name: 'RecoverPassword', params: { currentPhone: '0912345678' } })
})

test('a locked account is told so at once', async () => {
  // No backend is faked here: the count of 5 in the params locks the screen before anything is
  // sent.
  await open({ mpinCounter: 5 })
  expect(entry().readOnly).toBe(true)
  expect(screen.getByRole('button', { name: 'Contact Our Hotline Now' })).toBeTruthy()
})

test.each([
  ['a refusal', refusal(400), 'Bad Request'],
  ['a missing answer', 'unreachable' as const, 'We’re sorry, but something went wrong. Please try again.'],
  [
    'an answer that counts no wrong one',
    { data: { mpinMatched: null, mpinCounter: 0 } },
    'We’re sorry, but something went wrong. Please try again.',
  ],
])('%s is no wrong entry', async (_, reply, toast) => {
  fakeBackend({ [BY_PHONE]: reply })
  await open()
  await type('Sign In', '123456')
  // The typed digits stay, whereas a wrong mPIN empties the field; this is how the user can tell
  // the two apart and try again.
  expect(entry().value).toBe('123456')
  expect(screen.queryByRole('alert')).toBeNull()
  expect(getToast()?.text1).toBe(toast)
})

test('an account that lives on another phone leads to the page that says so', async () => {
  fakeBackend({ [BY_PHONE]: refusal(409, 'ENTITY_EXISTED(409000)') })
  await open()
  await type('Sign In', '123456')
  expect(shownScreen().name).toBe('WarningOneDevice')
})

test('a token that the backend has ended does not keep its owner out', async () => {
  const sent = fakeBackend({
    '/user/profile': profile,
    [BY_TOKEN]: refusal(401),
    [BY_PHONE]: { data: { mpinMatched: true, ...tokens } },
  })
  // Both steps are needed to take the path by token: the first stores the token, the second loads
  // the profile that names its owner.
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  await GeneralInformationService.getUserData()
  await open()
  await type('Sign In', '123456')
  // Both paths were asked for a single entry, and the 401 of the first was not shown as a toast.
  // The matcher ignores the profile request, and also the order.
  expect(sent.map(({ path }) => path)).toEqual(expect.arrayContaining([BY_TOKEN, BY_PHONE]))
  expect(getSession()).toBe('signedIn')
  expect(getToast()).toBeUndefined()
})

test.each([
  ['their own number', '0912345678', BY_TOKEN],
  ['another number', '0987654321', BY_PHONE],
])('a token from an earlier visit serves only its owner: %s', async (_, phoneNumber, path) => {
  const sent = fakeBackend({ '/user/profile': profile })
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  await GeneralInformationService.getUserData()
  // Emptied in place, since the fake backend goes on writing to this same array. Without it
  // sent[0] would be the profile request instead of the mPIN check.
  sent.length = 0
  await open({ phoneNumber })
  await type('Sign In', '123456')
  expect(sent[0]?.path).toBe(path)
})
