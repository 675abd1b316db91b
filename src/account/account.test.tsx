/*
 * Tests the account screens from the outside: what is shown, what is sent and where the user ends
 * up. A test signs a user in against a fake backend, opens one screen, types or presses, and then
 * looks at the screen, the requests or the session. Store, session, toast and settings are shared
 * by the whole file, so they are reset before each test. Several cases are about answers that got
 * lost, where the app has to find out what the backend did.
 */
import { screen } from '@testing-library/react'

import {
  GeneralInformationSelectors,
  GeneralInformationService,
  OfflineSettingService,
  type UserProfile,
} from '@/backend'
import { tokenOf } from '@/backend/testing'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, settle, shownScreen, type } from '@/components/testing/screens'
import { answerQuestion, openQuestions } from '@/core/questions'
import {
  AuthenticationActions,
  AuthenticationSelectors,
  endSession,
  getSession,
  holdTokens,
} from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { biometrics } from '@/platform/biometrics'
import { engagement } from '@/platform/engagement'

import { startDeletion } from './deletion'
import CheckCurrentMPin from './screens/CheckCurrentMPin'
import ConfirmMPin from './screens/ConfirmMPin'
import DeletionCode from './screens/DeletionCode'
import DeviceManagement from './screens/DeviceManagement'
import Menu from './screens/Menu'
import NewPhoneCode from './screens/NewPhoneCode'
import NewPhoneNumber from './screens/NewPhoneNumber'
import SignInMethod from './screens/SignInMethod'

const profile = { name: 'Minh Anh', mobileNumber: '+84912345678' }

/** A signed-in user, and what the backend answers. */
async function signIn(replies: Parameters<typeof fakeBackend>[0] = {}, known: Partial<UserProfile> = {}) {
  // What a test knows about the user goes over the common profile, and its replies over the common
  // ones, so a test can replace the answer for the profile itself.
  const userProfile = { ...profile, ...known }
  // The fake has to stand before the profile is loaded below, as that already sends a request.
  const sent = fakeBackend({ '/user/profile': { data: { userProfile, policies: [] } }, ...replies })
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  await GeneralInformationService.getUserData()
  // Looks through the requests when it is called, not now, so a test can ask after it has acted
  // and find what was sent in between.
  return (path: string) => sent.filter((request) => request.path === path)
}

// Texts are looked up in English, hence the language. Ending the session and hiding the toast keep
// one test's user and message out of the next.
beforeEach(() => {
  OfflineSettingService.changeLang({ langCode: 'en', name: 'EN' })
  endSession('clear')
  hideToast()
})

test('the tab offers what is published, and reports how complete the profile is', async () => {
  // Just the lower-case true publishes a module: Referral Program shows, while Refund with TRUE
  // doesn't. The link to the terms is there for English; the one to the policy is given for
  // Vietnamese alone, so it must not show.
  OfflineSettingService.setRemoteConfig({
    isDisplayedReferralProgram: { _value: 'true' },
    isDisplayedRefundModule: { _value: 'TRUE' },
    decreeConsentUrls: { _value: JSON.stringify({ en: { acTnc: 'terms' }, vi: { tncDetail: 'chi-tiet' } }) },
  })
  // The spy has to be there before the screen opens, since the report is expected without any
  // press.
  const record = jest.spyOn(engagement, 'recordEvent')
  await signIn({}, { kycCompleted: true, emailVerified: true })
  await openScreen('AccountSetting', Menu)
  expect(screen.getByText('Referral Program')).toBeTruthy()
  expect(screen.getByText('Terms and Conditions')).toBeTruthy()
  expect(screen.queryByText('Refund')).toBeNull()
  expect(screen.queryByText(/^Policy on Security/)).toBeNull()

  expect(screen.getByText('Profile completeness: 90%')).toBeTruthy()
  expect(record).toHaveBeenCalledWith('Profile Update', {
    Status: 'Not Completed',
    Completeness: 90,
    'Phone number': 'Verified',
    'eKYC / NID': 'Verified',
  })
})

test('a profile that could not be loaded at the sign-in is asked for again', async () => {
  // Replies in a list are given in turn. The profile comes third, so the name can't appear until
  // both refusals are used up, and Try Again has to send a request of its own.
  await signIn({ '/user/profile': [refusal(500), refusal(500), { data: { userProfile: profile } }] })
  await openScreen('AccountSetting', Menu)
  await settle(10)
  expect(screen.queryByText(/completeness/)).toBeNull()
  await press('Try Again')
  await settle(10)
  expect(screen.getByText('Minh Anh')).toBeTruthy()
})

test('wrong mPINs are counted down; the fifth leaves the entry open, for the backend to judge', async () => {
  // Five is the limit: a counter of 4 leaves one attempt, which the screen writes as 01, and 5
  // says that they are used up. The third entry is still sent, and as the backend accepts it, the
  // user goes on and the count returns to 0.
  const verdicts = [
    { mpinMatched: false, mpinCounter: 4 },
    { mpinMatched: false, mpinCounter: 5 },
    { mpinMatched: true, mpinCounter: 0 },
  ]
  await signIn({ '/auth/validate-mpin': verdicts.map((data) => ({ data })) })
  await openScreen('AccountCheckCurrentMPin', CheckCurrentMPin, { type: 'changeAccountMPin' })
  await type('Enter Current mPIN', '111111')
  expect(screen.getByRole('alert').textContent).toContain('You have 01 mPin attempts remain.')
  await type('Enter Current mPIN', '222222')
  expect(screen.getByRole('alert').textContent).toContain('exceeded the number of attempts')
  await type('Enter Current mPIN', '123456')
  expect(shownScreen().name).toBe('AccountUpdateNewMPin')
  expect(AuthenticationSelectors.countWrongPasswordSelector(RootStore.getState())).toBe(0)
})

// A row holds the words for the title, the reply, and the screen with its parameters. A 429 leads
// to the code screen just as a success does, because a code is already on its way; a number that
// is taken leads to the failure screen, which receives the error code.
test.each([
  ['free', { data: { success: true } }, 'AccountVerifyOTPPhoneNumber', { phoneNumber: '0966123123' }],
  ['asked about a moment ago', refusal(429), 'AccountVerifyOTPPhoneNumber', { phoneNumber: '0966123123' }],
  [
    "somebody else's",
    refusal(409, 'PHONE_EXISTED(409007)'),
    'UpdateProfileFailueScreen',
    { errorCode: 'PHONE_EXISTED(409007)' },
  ],
])('a new number that is %s', async (_, reply, name, params) => {
  await signIn({ '/auth/update-phone/generate-otp': reply })
  await openScreen('AccountUpdateChangePhoneNumber', NewPhoneNumber)
  // Typed with spaces, as people write it; the next screen is given the number without them.
  await type('Phone Number', '0966 123 123')
  await press('Continue')
  expect(shownScreen()).toEqual({ name, params })
})

test('from its code on, the phone knows the user by the new number', async () => {
  const path = '/auth/update-phone/validate-otp'
  // The first code is refused and the second accepted, which is why the second request is looked
  // at below.
  const sentTo = await signIn({ [path]: [refusal(400), { data: { success: true } }] })
  await openScreen('AccountVerifyOTPPhoneNumber', NewPhoneCode, { phoneNumber: '0966123123' })
  await type('OTP code', '111111')
  expect(screen.getByText('Wrong OTP, please try again')).toBeTruthy()
  await type('OTP code', '123456')
  // The backend gets the number with +84 in place of the leading 0.
  expect(sentTo(path)[1]?.body).toMatchObject({ mobileNumber: '+84966123123', otpCode: '123456' })
  expect(shownScreen().name).toBe('AccountUpdatePhoneNumberSuccessful')
  // The fake profile still has the old number, so the new one in the store comes from the change
  // itself and not from loading the profile again.
  expect(GeneralInformationSelectors.phoneSeletor(RootStore.getState())).toBe('+84966123123')
})

test('a number that was changed is known by the profile, though the answer got lost', async () => {
  const known = (mobileNumber: string) => ({ data: { userProfile: { ...profile, mobileNumber } } })
  // The code's answer never arrives. The profile is loaded once at the sign-in, with the old
  // number, and then again; finding the number that was asked for there counts as success.
  await signIn({
    '/auth/update-phone/validate-otp': 'unreachable',
    '/user/profile': [known('+84912345678'), known('+84966123123')],
  })
  await openScreen('AccountVerifyOTPPhoneNumber', NewPhoneCode, { phoneNumber: '0966123123' })
  await type('OTP code', '123456')
  expect(shownScreen().name).toBe('AccountUpdatePhoneNumberSuccessful')
})

test('an account is gone when nobody knows it any more, though the answer got lost', async () => {
  // After the lost answer the profile is asked for, and a 401 means that the account is gone. The
  // first reply is needed for the sign-in.
  await signIn({
    '/auth/validate-otp': 'unreachable',
    '/user/profile': [{ data: { userProfile: profile } }, refusal(401)],
  })
  await openScreen('DeleteAccountVerifyOTPPhoneNumber', DeletionCode)
  await type('OTP code', '123456')
  expect(getSession()).toBe('guest')
})

test('a new mPIN is sent again when the answer got lost', async () => {
  const sentTo = await signIn({ '/user/update-mpin': ['unreachable', { data: { success: true } }] })
  // The screen is opened without the one before it, so the new mPIN is put in place here; what is
  // typed next has to match it.
  OfflineSettingService.createPinCode('246810')
  await openScreen('AccountUpdateConfirmMPin', ConfirmMPin)
  await type('Confirm mPin', '246810')
  // The same request twice: the second one repeats the first after its answer was lost, and the
  // user types nothing again.
  expect(sentTo('/user/update-mpin').map(({ body }) => body)).toEqual([
    { mpin: '246810' },
    { mpin: '246810' },
  ])
  expect(shownScreen().name).toBe('AccountUpdateMPinSuccessful')
})

// A verdict that is missing or null says neither right nor wrong. It must not use up an attempt in
// the user's eyes, so a general error shows instead of the count.
test.each([{}, { mpinMatched: null, mpinCounter: null }])(
  'an mPIN judged by %j is not a wrong one',
  async (data) => {
    await signIn({ '/auth/validate-mpin': { data } })
    await openScreen('AccountCheckCurrentMPin', CheckCurrentMPin, { type: 'changeAccountMPin' })
    await type('Enter Current mPIN', '123456')
    expect(screen.queryByText(/attempts/)).toBeNull()
    expect(getToast()?.text1).toContain('something went wrong')
  },
)

test('a phone can be removed once it is known, which signs its user out', async () => {
  const device = { id: 'backend-id', name: 'Pixel', addedDate: '2024-03-05T09:30:00' }
  // Loading fails, then brings an empty record, then the phone. The first two must both leave Try
  // Again on the screen, as the second press relies on it.
  const sentTo = await signIn({ '/user/device': [refusal(500), { data: {} }, { data: device }] })
  await openScreen('DeviceManagementScreen', DeviceManagement)
  await settle(10)
  expect(screen.queryByRole('button', { name: /Remove device/ })).toBeNull()
  await press('Try Again')
  await settle(10)
  // A record that says nothing is no phone, either.
  await press('Try Again')
  await settle(10)
  // The day comes first: 2024-03-05 is the fifth of March.
  expect(screen.getByText('Added on 05/03/2024')).toBeTruthy()
  await press('Remove device: Pixel')
  // Pressing the button merely opens the question; the removal goes out once it is answered with
  // yes.
  answerQuestion('PopupRemoveDevice', true)
  await settle(10)
  // Loading and removing use the same path, so the last request is the removal. It names the phone
  // by the backend's id and hands over the refresh token from the sign-in.
  expect(sentTo('/user/device').at(-1)?.body).toEqual({ deviceId: 'backend-id', refreshToken: 'renewal' })
  expect(getSession()).toBe('guest')
})

test('an account is deleted by the code that went to its number, and not before', async () => {
  // The first request is told that a code went out a moment ago. That is no failure, but it
  // deletes nothing either: the user is still signed in until the code is entered.
  const replies = { '/user/delete-account': [refusal(429), { data: { isDeleteAvailable: true } }] }
  const sentTo = await signIn({ ...replies, '/auth/validate-otp': { data: { success: true } } })
  await openScreen('DeleteAccountVerifyOTPPhoneNumber', DeletionCode)
  // Not awaited yet, because it waits for the question that is answered two lines below; awaiting
  // it here would never end.
  const start = startDeletion()
  expect(openQuestions()).toEqual(['DeleteAccountAlert'])
  answerQuestion('DeleteAccountAlert', true)
  await start
  expect(getToast()?.text1).toBe('OTP has been sent. Please try again in few minutes')
  expect(getSession()).toBe('signedIn')

  await type('OTP code', '123456')
  const [request] = sentTo('/auth/validate-otp')
  expect(request?.body).toMatchObject({ mobileNumber: '+84912345678', journeyType: 'deleteAccount' })
  // This request goes without the user's access token: the number and the kind of journey in its
  // body say what the code is for.
  expect(request?.headers).not.toHaveProperty('Authorization')
  expect(getSession()).toBe('guest')
  expect(getToast()?.text1).toBe('expired session')
})

test('where the sensor can not be used, the switch stays off and the user where they are', async () => {
  // The sensor is ready while the screen opens, so that the switch is offered, and becomes
  // unavailable before the press. The test is about that change in between.
  const sensor = jest.spyOn(biometrics, 'getSensor').mockResolvedValue({ kind: 'face', state: 'ready' })
  await signIn()
  await openScreen('AccountUpdateSignInMethod', SignInMethod)
  sensor.mockResolvedValue({ kind: 'face', state: 'notAvailable' })
  await press('Face ID', 'switch')
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('false')
  expect(shownScreen().name).toBe('AccountUpdateSignInMethod')
})
