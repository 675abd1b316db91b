import { tokenOf } from '@/backend/testing'
import { endSession, getSession } from '@/core/session'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { socialSignIn } from '@/platform/socialSignIn'

import LogIn from './screens/LogIn'
import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, shownScreen } from '@/components/testing/screens'

const account = { credential: 'proof', name: 'Khánh Linh', email: 'linh@example.com', picture: 'https://a/b' }
const signIn = jest.spyOn(socialSignIn, 'signIn').mockResolvedValue(account)

beforeEach(async () => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
  await openScreen('LogIn', LogIn)
})

test('a known account is let in', async () => {
  const tokens = { accessToken: tokenOf('7'), refreshToken: 'refresh' }
  fakeBackend({ '/auth/social-login': { data: { success: true, ...tokens } } })
  await press('Continue with Google')
  expect(getSession()).toBe('signedIn')
})

test('an unknown one is asked for a number, and what it tells goes along', async () => {
  fakeBackend({ '/auth/social-login': { data: { success: false, providerKey: 'key' } } })
  await press('Continue with Apple')
  expect(getSession()).toBe('guest')
  const { credential: _, ...profile } = account
  const params = { providerKey: 'key', providerType: 'apple', userInfor: { ...profile, isMale: true } }
  expect(shownScreen()).toEqual({ name: 'InputPhone', params })
})

test('an account that lives on another phone leads to the page that says so', async () => {
  fakeBackend({ '/auth/social-login': refusal(409, 'ENTITY_EXISTED(409000)') })
  await press('Continue with Google')
  expect(shownScreen().name).toBe('WarningOneDevice')
})

test('without the provider the user is told; a change of mind asks nobody', async () => {
  const sent = fakeBackend({})
  signIn.mockResolvedValueOnce('cancelled')
  await press('Continue with Facebook')
  expect(getToast()).toBeUndefined()
  signIn.mockResolvedValueOnce('notAvailable')
  await press('Continue with Facebook')
  expect(getToast()).toBeDefined()
  expect(sent).toEqual([])
})
