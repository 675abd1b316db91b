/*
 * Tests the phone's sign-in with the native kits replaced by fakes. Google and Facebook go through
 * socialSignIn, which checks the options, loads the kit and turns a thrown error into
 * 'notAvailable'; Apple's function is called directly. The tests steer the fakes through shared
 * objects, whose fields keep their values from one test to the next.
 */
import { signInAsync } from 'expo-apple-authentication'
import { Platform } from 'react-native'
import { AccessToken, LoginManager } from 'react-native-fbsdk-next'

import { signInWithApple } from './apple.native'
import { socialSignIn } from './index.native'

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories use outer variables
 * only when the names begin with "mock". A lastUser that isn't null stands for an account left
 * from an earlier sign-in.
 */
const mockGoogle = { lastUser: {} as object | null, signIn: jest.fn() }

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure() {},
    getCurrentUser: () => mockGoogle.lastUser,
    revokeAccess: async () => (mockGoogle.lastUser = null),
    // Passes on the remembered user, so that a test can tell whether it was revoked before the
    // sign-in.
    signIn: () => mockGoogle.signIn(mockGoogle.lastUser),
  },
}))
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  AccessToken: { getCurrentAccessToken: jest.fn() },
  LoginManager: {
    setLoginBehavior() {},
    logInWithPermissions: jest.fn(async () => ({ isCancelled: false })),
    logOut() {},
  },
}))
const mockTracking = { granted: true }
// Hands out the shared object itself, so a test that changes granted changes the next answer.
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: async () => mockTracking }))
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  AppleAuthenticationCredentialState: { AUTHORIZED: 1 },
  getCredentialStateAsync: async () => 1,
  signInAsync: jest.fn(),
}))

// Each call replaces the options as a whole, which undoes the empty ones of the first test. No
// googleIosClientId is given, so the Google tests need a Platform.OS other than 'ios'.
beforeEach(() => socialSignIn.configure({ address: '', googleWebClientId: 'client', facebookAppId: 'app' }))

test('a provider that the app was built without is not available', async () => {
  socialSignIn.configure({ address: '' })
  expect(await socialSignIn.signIn('google')).toBe('notAvailable')
  expect(await socialSignIn.signIn('facebook')).toBe('notAvailable')
})

test('Google asks for the account anew', async () => {
  const user = { name: 'Linh', email: 'linh@example.com', photo: null }
  mockGoogle.signIn.mockResolvedValue({ data: { idToken: 'proof', user } })
  const account = { credential: 'proof', name: 'Linh', email: 'linh@example.com' }
  // The null photo becomes an undefined picture, which toEqual treats as absent.
  expect(await socialSignIn.signIn('google')).toEqual(account)
  // lastUser starts as an object; null here proves that revokeAccess ran first.
  expect(mockGoogle.signIn).toHaveBeenCalledWith(null)
})

test('the second of two taps asks for nothing', async () => {
  const { signIn } = mockGoogle
  signIn.mockClear().mockResolvedValue({ data: null })
  // The first call sets isAsking before it waits for anything, so the second is turned away at
  // once. The first is cancelled for another reason: its answer holds no data.
  expect(await Promise.all([socialSignIn.signIn('google'), socialSignIn.signIn('google')])).toEqual([
    'cancelled',
    'cancelled',
  ])
  expect(signIn).toHaveBeenCalledTimes(1)
})

test('a kit that fails is not available', async () => {
  mockGoogle.signIn.mockRejectedValue(new Error('No Play Services'))
  expect(await socialSignIn.signIn('google')).toBe('notAvailable')
})

test('a Facebook account does without its profile', async () => {
  jest.mocked(AccessToken.getCurrentAccessToken).mockResolvedValue({ accessToken: 'proof' } as AccessToken)
  // readProfile answers a failed request with an empty profile, so only the token is left in the
  // account.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('offline'))
  expect(await socialSignIn.signIn('facebook')).toEqual({ credential: 'proof' })

  jest.mocked(LoginManager.logInWithPermissions).mockResolvedValue({ isCancelled: true })
  expect(await socialSignIn.signIn('facebook')).toBe('cancelled')
})

test('an iPhone that may not be tracked gets no further than that', async () => {
  const { OS } = Platform
  // Permission to track is asked for on iOS only.
  Platform.OS = 'ios'
  mockTracking.granted = false
  expect(await socialSignIn.signIn('facebook')).toBe('notAllowed')
  Platform.OS = OS
})

test('Apple names whoever signs in for the first time, and tells when somebody changes their mind', async () => {
  // Only the two names that are present may show up, given name first, whatever their order here.
  const fullName = { familyName: 'Trần', givenName: 'Linh', middleName: null }
  const credential = { user: '1', authorizationCode: 'proof', fullName, email: null }
  jest.mocked(signInAsync).mockResolvedValueOnce(credential as Awaited<ReturnType<typeof signInAsync>>)
  // Called directly, because socialSignIn answers 'notAvailable' for Apple on any platform but
  // iOS.
  expect(await signInWithApple()).toEqual({ credential: 'proof', name: 'Linh Trần' })

  // Only the code decides, so a plain object will do as the error.
  jest.mocked(signInAsync).mockRejectedValueOnce({ code: 'ERR_REQUEST_CANCELED' })
  expect(await signInWithApple()).toBe('cancelled')
})
