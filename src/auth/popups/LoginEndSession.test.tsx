/*
 * Runs the screen of an ended session against a faked backend and a mocked sensor, with the real
 * store and services behind it. Each test first puts a known user into the store, then renders the
 * screen and judges by what is shown, sent or stored. The mPIN tests run in real time; those for
 * face or finger use fake timers, because the prompt comes by itself after a delay.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react'

import { GeneralInformationSelectors, GeneralInformationService, OfflineSettingSelector } from '@/backend'
import { tokenOf } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { AuthenticationSelectors, endSession, getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { biometrics } from '@/platform/biometrics'

import { BiometricSettingService } from '../biometrics'
import { AuthenticationService } from '../service'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { press, settle, type } from '@/components/testing/screens'
import LoginEndSession from './LoginEndSession'

const CHECK = '/auth/validate-mpin-phone'
/**
 * The '7' comes back as `authId` when the tokens are renewed.
 */
const tokens = { accessToken: tokenOf('7'), refreshToken: 'renewal' }
const profile = { data: { userProfile: { name: 'Nguyễn Minh Anh', mobileNumber: '+84912345678' } } }
const prompt = jest.spyOn(biometrics, 'prompt')

/**
 * Leaves the store as after an ended session: tokens first, then the profile, then the flag for
 * the screen. A list of replies is used up one request at a time.
 */
async function comeBack(replies: Parameters<typeof fakeBackend>[0] = {}) {
  const sent = fakeBackend({ '/user/profile': profile, ...replies })
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  await GeneralInformationService.getUserData()
  AuthenticationService.updateShowEndSession(true)
  // Emptied in place, since the fake backend goes on writing to this same array. `sent[0]` is then
  // the first request after the preparation.
  sent.length = 0
  return sent
}

const show = async () => {
  renderInApp(<LoginEndSession />)
  await settle()
}
const enter = (mpin: string) => type('Enter mPin to Sign In', mpin)
const wrongEntries = () => AuthenticationSelectors.countWrongPasswordSelector(RootStore.getState())

// The store outlives a test, so session, language and toast are put back here. `mockReset` also
// drops counted calls and a promise that never settles, left by an earlier test.
beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
  prompt.mockReset().mockResolvedValue('passed')
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue({ kind: 'face', state: 'ready' })
})

test('the mPIN brings the user back in, and wrong ones are forgotten', async () => {
  const wrong = { data: { mpinMatched: false, mpinCounter: 1 } }
  const sent = await comeBack({ [CHECK]: [wrong, { data: { mpinMatched: true, ...tokens } }] })
  await show()
  expect(screen.getByRole('heading').textContent).toBe('Welcome back, Anh')
  await enter('111111')
  // One wrong entry of `MPIN_TRIES` leaves 5 - 1 = 4.
  expect(screen.getByRole('alert').textContent).toContain('04 mPin attempts')
  expect(wrongEntries()).toBe(4)

  await enter('123456')
  expect(sent[0]?.body).toMatchObject({ mobileNumber: '+84912345678' })
  expect(getSession()).toBe('signedIn')
  expect(wrongEntries()).toBe(0)
})

test('the lock is still there when the app is opened again, unless it was lifted', async () => {
  // Five counted entries leave max(0, 5 - 5) = 0 tries, which is the lock.
  const locked = { data: { mpinMatched: false, mpinCounter: 5 } }
  await comeBack({ [CHECK]: [locked, { data: { mpinMatched: true, ...tokens } }] })
  await show()
  await enter('111111')
  expect(screen.getByLabelText<HTMLInputElement>('Enter mPin to Sign In').readOnly).toBe(true)

  // Unmounting loses the state of the component but not the store, so the lock seen next must come
  // from there.
  cleanup()
  await show()
  expect(screen.getByRole('alert').textContent).toContain('exceeded the number of attempts')
  expect(screen.queryByRole('button', { name: 'Use Face ID' })).toBeNull()
  expect(screen.getByRole('button', { name: 'Recover mPin' })).toBeTruthy()
  // The reopened screen takes an entry despite the lock, and the second reply accepts it.
  await enter('123456')
  expect(getSession()).toBe('signedIn')
})

test.each([
  ['moved to another phone', refusal(409, 'ENTITY_EXISTED(409000)'), ''],
  [
    'has got another number',
    refusal(404, 'USER_NOT_EXIST(404001)'),
    'This phone number no longer signs in. Please enter your new one.',
  ],
])('an account that %s ends the session here', async (_, refused, told) => {
  await comeBack({ [CHECK]: refused })
  await show()
  await enter('123456')
  expect(AuthenticationSelectors.isShowEndSessionSelector(RootStore.getState())).toBe(false)
  expect(OfflineSettingSelector.showErrorContactHotlineSelector(RootStore.getState()).title).toBe(told)
})

test('another account begins with nothing of this one', async () => {
  await comeBack()
  await show()
  await press('Login with another account')
  expect(getSession()).toBe('guest')
  expect(GeneralInformationSelectors.userProfileSelector(RootStore.getState())).toBeNull()
})

describe('face or finger', () => {
  // The async variant also lets promises settle between timers, and `act` has React apply the
  // updates.
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
  const open = async () => {
    renderInApp(<LoginEndSession />)
    // Lets the sensor's answer arrive without moving the clock, so the delay still counts from
    // zero.
    await pass(0)
  }
  // Must come before rendering, or the delay would be set on the real clock.
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('is asked for two seconds after a start, and renews the tokens', async () => {
    const next = { accessToken: tokenOf('7'), refreshToken: 'next' }
    const sent = await comeBack({ '/auth/refresh-token': { data: next } })
    BiometricSettingService.approveUseBiometrics(true)
    await open()
    // 1999 + 1 reaches the 2000 of `BEFORE_FIRST_PROMPT`, which pins the delay from both sides.
    await pass(1999)
    expect(prompt).not.toHaveBeenCalled()
    await pass(1)
    expect(sent[0]?.body).toMatchObject({ authId: '7', refreshToken: 'renewal' })
    expect(getSession()).toBe('signedIn')
  })

  test.each([
    ['the user did not turn it on', () => BiometricSettingService.approveUseBiometrics(false)],
    ['the mPIN is locked', () => AuthenticationService.setCountWrongPassword(5)],
    ['the user is in already', () => cleanup()],
  ])('is not asked for when %s', async (_, happen) => {
    await comeBack()
    BiometricSettingService.approveUseBiometrics(true)
    await open()
    // Half of the delay is over when the change happens; 5000 more would carry the timer well past
    // its end. Switching off and unmounting clear the timer, whereas `promptFirst` reads the
    // latest `isWelcome` when it fires.
    await pass(1000)
    act(happen)
    await pass(5000)
    expect(prompt).not.toHaveBeenCalled()
  })

  test('is asked for once, also when the user was quicker', async () => {
    // Never settles, so the prompt from the press is still open at 2000 and `isAsking` turns the
    // automatic one away.
    prompt.mockReturnValue(new Promise(() => {}))
    await comeBack()
    BiometricSettingService.approveUseBiometrics(true)
    await open()
    fireEvent.click(screen.getByRole('button', { name: 'Use Face ID' }))
    await pass(5000)
    expect(prompt).toHaveBeenCalledTimes(1)
  })

  test('is not asked for over the screen that the user comes back to', async () => {
    await comeBack()
    BiometricSettingService.approveUseBiometrics(true)
    // Set before the screen mounts, because the effect looks at it once, when it would start the
    // timer.
    AuthenticationService.updateIsAuthenticated({ isAuthenticated: true })
    AuthenticationService.updateShowEndSession(true)
    await open()
    await pass(5000)
    expect(prompt).not.toHaveBeenCalled()
  })
})
