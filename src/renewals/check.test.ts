/*
 * Checks that the backend's verdict on the insured person's age picks the page where a renewal
 * begins, and that the discount goes along as a parameter. Each case answers the request for
 * policy P1 and compares the page shown with the expected one.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { shownScreen } from '@/components/testing/screens'
import { ScreenEnum } from '@/core/navigation'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'

import { checkRenewal } from './check'

afterEach(() => endSession('clear'))

test.each([
  ['is still a child', 'INSURED_STILL_UNDER_EIGHTEEN', 'EligibleRenewalPolicy'],
  ['has turned 18, and proves who they are first,', 'INSURED_TURN_TO_EIGHTEEN', 'WarningRenewScanNid'],
])('the renewal for somebody who %s begins at its own page', async (_, status, name) => {
  // The session has to stand before the check, which sends no request unless requireSignIn passes.
  holdTokens({ accessToken: tokenOf('1'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  answerRequests({ '/P1': { body: { data: { status, isDiscount: true } } } })
  // The check navigates globally, so a first screen is mounted for it to leave.
  renderScreen(ScreenEnum.Home, () => null)
  await act(() => checkRenewal({ policyNumber: 'P1' }))
  expect(shownScreen()).toEqual({ name, params: { isDiscount: true } })
})
