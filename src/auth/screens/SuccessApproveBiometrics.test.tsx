import { tokenOf } from '@/backend/testing'
import { AuthenticationSelectors, endSession, getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { AuthenticationService } from '../service'
import { fakeBackend } from '@/backend/testingReplies'
import { openScreen, press, shownScreen } from '@/components/testing/screens'
import SuccessApproveBiometrics from './SuccessApproveBiometrics'

test.each([
  // The signed-in screens take the place of this one by themselves.
  ['a newcomer enters the app and is greeted', false, 'Register', 'SuccessApproveBiometrics'],
  ['whoever was in already is not', true, 'LogOut', 'Main'],
])('%s', async (_, isSignedIn, greeting, name) => {
  fakeBackend({})
  I18n.setLanguage('en')
  endSession('clear')
  AuthenticationService.setAuthInfo(tokenOf('7'), 'renewal')
  if (isSignedIn) AuthenticationService.updateIsAuthenticated({ isAuthenticated: true })
  await openScreen('SuccessApproveBiometrics', SuccessApproveBiometrics, { methodLogin: 'face' })
  expect(document.body.textContent).toContain('Your Face ID authentication has been added')

  await press('Close')
  expect(getSession()).toBe('signedIn')
  expect(AuthenticationSelectors.typeLoginSelector(RootStore.getState())).toBe(greeting)
  expect(shownScreen().name).toBe(name)
})
