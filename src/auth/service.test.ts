import { GeneralInformationService, OfflineSettingService } from '@/backend'
import { tokenOf } from '@/backend/testing'
import { KeyStorageEnum } from '@/core/constants'
import { AuthenticationSelectors, endSession, FlowEnum, getSession, onSignIn } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { asyncStorage } from '@/platform/storage'

import { AuthenticationService } from './service'
import { fakeBackend, refusal } from '@/backend/testingReplies'

const mobileNumber = '+84912345678'
const tokens = { accessToken: tokenOf('7'), refreshToken: 'renewal' }

const phone = {
  deviceId: device.uniqueId,
  deviceName: device.hardwareId,
  deviceType: device.systemName,
  appVersion: device.appVersion,
}
const install = { appsflyerId: device.uniqueId, appsflyerData: '{}' }
const consent = { language: 'en', deviceId: device.uniqueId, isConsentChecked: true }
const fresh = 'Bearer fresh'
const details = { name: 'Minh Anh', email: null, gender: 'Female', mpin: '123456' }

beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
})

test.each([
  {
    name: 'logInWith',
    call: () => AuthenticationService.logInWith({ mobileNumber }),
    path: '/auth/generate-otp',
    body: { mobileNumber, ...consent },
  },
  {
    name: 'logInWithSocialNetwork',
    call: () =>
      AuthenticationService.logInWithSocialNetwork({ accessToken: 'proof', providerType: 'google' }),
    path: '/auth/social-login',
    body: {
      accessToken: 'proof',
      providerType: 'google',
      deviceId: device.uniqueId,
      deviceToken: '',
      isConsentChecked: true,
      withEBTToken: false,
    },
  },
  {
    name: 'registerWithValidateOTP',
    call: () => AuthenticationService.registerWithValidateOTP({ mobileNumber, otpCode: '123456' }),
    path: '/auth/validate-otp',
    body: { mobileNumber, otpCode: '123456', ...phone, ...install, language: 'en', withEBTToken: false },
  },
  {
    name: 'registerWithSetMPin',
    call: () => AuthenticationService.registerWithSetMPin(details, 'fresh'),
    path: '/auth/set-mpin',
    body: details,
    as: fresh,
  },
  {
    name: 'recoverMpin',
    call: () => AuthenticationService.recoverMpin({ mpin: '123456' }, 'fresh'),
    path: '/auth/recover-mpin',
    body: { mpin: '123456' },
    as: fresh,
  },
  {
    name: 'recoverMpinWithValidateOTP',
    call: () =>
      AuthenticationService.recoverMpinWithValidateOTP({
        mobileNumber,
        otpCode: '123456',
        journeyType: 'resetMpin',
      }),
    path: '/auth/validate-otp',
    body: {
      mobileNumber,
      otpCode: '123456',
      journeyType: 'resetMpin',
      ...phone,
      ...install,
      language: 'en',
    },
  },
  {
    name: 'validateMPin',
    call: () => AuthenticationService.validateMPin({ mpin: '123456' }),
    as: `Bearer ${tokens.accessToken}`,
    path: '/auth/validate-mpin',
    body: { mpin: '123456', ...phone, ...install, deviceToken: '', withEBTToken: false },
  },
  {
    name: 'validateMPinPhone',
    call: () => AuthenticationService.validateMPinPhone({ mpin: '123456', mobileNumber }),
    path: '/auth/validate-mpin-phone',
    body: { mpin: '123456', mobileNumber, ...phone, ...install, deviceToken: '', withEBTToken: false },
  },
  {
    name: 'quickSurvey',
    call: () => AuthenticationService.quickSurvey({ rating: 5, comment: 'Quick!' }),
    as: `Bearer ${tokens.accessToken}`,
    path: '/auth/submit-feedback',
    body: { rating: 5, comment: 'Quick!' },
  },
])('$name asks for what the backend expects', async ({ call, as, path, body }) => {
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  const sent = fakeBackend({ [path]: { data: { success: true } } })
  expect(await call()).toEqual({ data: { success: true } })
  const seen = sent.map((request) => ({ ...request, as: request.headers.Authorization }))
  expect(seen).toMatchObject([{ method: 'POST', path, as }])
  expect(seen[0]?.body).toEqual(body)
})

test('a push service that never answers holds up no sign-in', async () => {
  jest.useFakeTimers()
  jest.spyOn(push, 'getToken').mockReturnValueOnce(new Promise(() => {}))
  const sent = fakeBackend({ '/auth/validate-mpin-phone': { data: { success: true } } })
  const answer = AuthenticationService.validateMPinPhone({ mpin: '123456', mobileNumber })
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
  expect(await answer).toMatchObject({ data: { success: true } })
  expect(sent).toHaveLength(1)
})

test('the data of the installation goes with a registration, and the code of whoever recommended the app', async () => {
  const appsflyerData = JSON.stringify({ data: { referralCode: 'FRIEND', campaign: 'spring' } })
  GeneralInformationService.updateAppsflyerConversionData(appsflyerData)
  const sent = fakeBackend({})
  await AuthenticationService.registerWithValidateOTP({ mobileNumber, otpCode: '123456' })
  expect(sent[0]?.body).toMatchObject({ referralCode: 'FRIEND', appsflyerData })
  GeneralInformationService.updateAppsflyerConversionData('')
})

test('tokens are kept as soon as a sign-in brings them, and open nothing yet', async () => {
  const loadAnew = jest.fn()
  const stop = onSignIn(loadAnew)
  fakeBackend({
    '/auth/validate-mpin-phone': [
      { data: { mpinMatched: false, mpinCounter: 1 } },
      { data: { mpinMatched: true, ...tokens } },
    ],
  })
  const check = () => AuthenticationService.validateMPinPhone({ mpin: '123456', mobileNumber })
  await check()
  expect(getSession()).toBe('guest')
  expect(loadAnew).not.toHaveBeenCalled()

  await check()
  expect(AuthenticationSelectors.userIdSelector(RootStore.getState())).toBe('7')
  expect(getSession()).toBe('locked')
  expect(loadAnew).toHaveBeenCalledTimes(1)
  stop()
})

test('whoever signs in after another user finds nothing of theirs', () => {
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  OfflineSettingService.setShowWelcomeFromDravik(true)
  AuthenticationService.setAuthInfo(tokenOf('7'), 'next')
  const isWelcome = () => RootStore.getState().offlineSettingName
  expect(isWelcome()).toMatchObject({ isWelcomeFromDravik: true })

  AuthenticationService.setAuthInfo(tokenOf('8'), 'other')
  expect(isWelcome()).toMatchObject({ isWelcomeFromDravik: undefined })
  expect(AuthenticationSelectors.userIdSelector(RootStore.getState())).toBe('8')
})

test('a session that opens leaves no trace of wrong entries and of the re-login', () => {
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  AuthenticationService.setCountWrongPassword(5)
  AuthenticationService.updateShowEndSession(true)
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Login })
  expect(getSession()).toBe('signedIn')
  expect(AuthenticationSelectors.countWrongPasswordSelector(RootStore.getState())).toBe(0)
  expect(AuthenticationSelectors.typeLoginSelector(RootStore.getState())).toBe('Login')

  AuthenticationService.updateIsAuthenticated({ isAuthenticated: false })
  expect(getSession()).toBe('locked')
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: false, clearState: true })
  expect(getSession()).toBe('guest')
})

test('without a user there is nothing to refresh', async () => {
  const sent = fakeBackend({})
  expect(await AuthenticationService.refreshToken()).toEqual({ error: { error: { status: 9000 } } })
  expect(sent).toEqual([])
})

test('tokens that arrive after a sign-out are not kept', async () => {
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  fakeBackend({ '/auth/refresh-token': { data: { accessToken: tokenOf('7'), refreshToken: 'next' } } })
  const refreshed = AuthenticationService.refreshToken()
  endSession('clear')
  await refreshed
  expect(getSession()).toBe('guest')
})

test('the device is given up with the refresh token, under the cover, however it ends', async () => {
  AuthenticationService.setAuthInfo(tokens.accessToken, tokens.refreshToken)
  const sent = fakeBackend({ '/user/device': refusal(404, 'DEVICE_NOT_EXIST(404003)') })
  const isCovered = () => RootStore.getState().offlineSettingName
  const asked = AuthenticationService.deleteUserDevice('phone')
  expect(isCovered()).toMatchObject({ isShowGlobalLoading: true })
  expect((await asked).error?.error?.code).toBe(404)
  expect(sent[0]?.body).toEqual({ deviceId: 'phone', refreshToken: 'renewal' })

  await asyncStorage.setItem(KeyStorageEnum.NETWORK_IS_CONNECTED, 'false')
  await expect(AuthenticationService.deleteUserDevice('phone')).rejects.toBeUndefined()
  expect(isCovered()).toMatchObject({ isShowGlobalLoading: false })
  await asyncStorage.removeItem(KeyStorageEnum.NETWORK_IS_CONNECTED)
})
