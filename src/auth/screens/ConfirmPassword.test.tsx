/*
 * Runs the second mPIN entry against a faked backend, for newcomers and for users who recover
 * their mPIN. Each test opens the screen with the parameters of one of the two, types the mPIN and
 * then looks at what was sent and at the state of the session. The session, the store and the
 * toast are shared by the tests.
 */
import { screen } from '@testing-library/react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { tokenOf } from '@/backend/testing'
import { AuthenticationSelectors, endSession, getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { biometrics } from '@/platform/biometrics'
import { files } from '@/platform/files'

import { AuthenticationService } from '../service'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, settle, shownScreen, type } from '@/components/testing/screens'
import ConfirmPassword from './ConfirmPassword'

const SET = '/auth/set-mpin'
const RECOVER = '/auth/recover-mpin'
/**
 * The token carries the user ID 7, which the greeting test looks for afterwards.
 */
const tokens = { accessToken: tokenOf('7'), refreshToken: 'renewal' }
const newcomer = { name: 'Minh Anh', email: '', gender: 'Female', phoneNumber: '0912345678', ...tokens }
/**
 * The mere presence of "type" makes the screen recover an mPIN instead of creating an account.
 */
const recovery = { type: 'RecoverPassword', accessToken: 'proof' }

// Signs out whoever an earlier test left behind. By default the phone has no sensor, so no
// biometric question stands between saving and entering the app; a test that wants the question
// replaces the sensor.
beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue({ state: 'notAvailable' })
})

/**
 * Puts the first mPIN in place as if it had been chosen on the screen before, so "246810" is the
 * entry that matches.
 */
async function open(params: object) {
  await openScreen('ConfirmPassword', ConfirmPassword, { ...params })
  OfflineSettingService.createPinCode('246810')
}
const confirm = (mpin = '246810') => type('Confirm mPin', mpin)

test('the second entry must be the same; after five others there is only the way back', async () => {
  const sent = fakeBackend({})
  await open(newcomer)
  // Four wrong entries count down from 4 to 1. The fifth, after the loop, uses up the last try and
  // makes the field read-only.
  for (const left of [4, 3, 2, 1]) {
    await confirm('111111')
    expect(screen.getByRole('alert').textContent).toContain(`0${left} mPin attempts`)
  }
  await confirm('111111')
  expect(screen.getByLabelText<HTMLInputElement>('Confirm mPin').readOnly).toBe(true)
  expect(screen.getByRole('button', { name: 'Back To Create mPin' })).toBeTruthy()
  // The two entries are compared on the phone, so wrong ones never reach the backend.
  expect(sent).toEqual([])
})

test('a newcomer without a sensor is in the app as soon as the mPIN is set', async () => {
  const sent = fakeBackend({ [SET]: { data: { success: true } } })
  await open({ ...newcomer, nid: '079192004518' })
  await confirm()
  // The newcomer isn't signed in yet, so the request carries the token from the parameters. An
  // empty email is sent as null, and nid goes out as nationalId.
  expect(sent[0]).toMatchObject({
    headers: { Authorization: `Bearer ${tokens.accessToken}` },
    body: {
      name: 'Minh Anh',
      email: null,
      gender: 'Female',
      mpin: '246810',
      nationalId: '079192004518',
    },
  })
  expect(getSession()).toBe('signedIn')
})

test('whoever declines biometrics is in the app too', async () => {
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue({ kind: 'face', state: 'ready' })
  fakeBackend({ [SET]: { data: { success: true } } })
  await open(newcomer)
  await confirm()
  // The account exists by now, but the app stays locked until the question about biometrics is
  // answered.
  expect(getSession()).toBe('locked')
  await press('Cancel')
  expect(getSession()).toBe('signedIn')
})

// The last two columns are the expected welcome flag and whether the company popup shows.
// Undefined means that the flag was not set at all.
test.each([
  ['DRAVIK', true, false],
  ['OFFLINE', undefined, true],
  ['', undefined, false],
])('who comes as "%s" is greeted accordingly, whoever had the phone before', async (leadType, ...greeted) => {
  // Somebody with the ID 6 used the phone before. The check for "7" below proves that the
  // newcomer's tokens took their place.
  AuthenticationService.setAuthInfo(tokenOf('6'), 'earlier')
  fakeBackend({ [SET]: { data: { success: true } } })
  await open({ ...newcomer, leadType, companyName: 'Sao Mai' })
  await confirm()
  const state = RootStore.getState()
  expect(AuthenticationSelectors.userIdSelector(state)).toBe('7')
  expect([
    OfflineSettingSelector.isWelcomeFromDravikSelector(state),
    OfflineSettingSelector.popupWelcomeTavFromCompanySelector(state).isShowPopup,
  ]).toEqual(greeted)
})

test.each([
  ['comes along', 'https://pictures.example/linh.png', '/user/profile/upload-avatar'],
  ['that is gone is no loss', 'https://pictures.example/gone.png', undefined],
])('the picture of a social account %s', async (_, picture, uploaded) => {
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  const download = jest.spyOn(files, 'download')
  // An address with "gone" in it yields no file, and then no upload may follow.
  download.mockImplementation(async (address) => (address.includes('gone') ? undefined : 'data:,linh'))
  const sent = fakeBackend({ [SET]: { data: { success: true } } })
  await open({ ...newcomer, userInfor: { name: 'Linh', isMale: true, picture } })
  await confirm()
  // Lets the work on the picture come to its end before the requests are looked at.
  await settle()
  expect(getSession()).toBe('signedIn')
  expect(sent.map(({ path }) => path).find((path) => path.endsWith('avatar'))).toBe(uploaded)
  // The picture must not stay in the store, whether it was uploaded or not.
  expect(OfflineSettingSelector.base64SocialNetworkImageSelector(RootStore.getState())).toBeUndefined()
})

test('a registration that is refused leaves no account, and can be sent again', async () => {
  // The replies are used in turn: the first attempt is refused, the second succeeds.
  const sent = fakeBackend({ [SET]: [refusal(400), { data: { success: true } }] })
  await open(newcomer)
  await confirm()
  expect(getToast()?.text1).toBe('Bad Request')
  expect(getSession()).toBe('guest')
  // The same mPIN is typed again on the same screen, so a refusal must leave the first entry and
  // the field usable.
  await confirm()
  expect(sent.filter(({ path }) => path === SET)).toHaveLength(2)
  expect(getSession()).toBe('signedIn')
})

test('a recovered mPIN is to be tried out', async () => {
  const sent = fakeBackend({ [RECOVER]: { data: { success: true } } })
  await open(recovery)
  await confirm()
  expect(sent[0]).toMatchObject({ headers: { Authorization: 'Bearer proof' }, body: { mpin: '246810' } })
  expect(shownScreen().name).toBe('RecoverPasswordSuccess')
  // Recovery sets the mPIN but signs nobody in; the user has yet to enter with it.
  expect(getSession()).toBe('guest')
})
