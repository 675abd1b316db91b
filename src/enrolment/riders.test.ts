/*
 * Follows a journey start that the backend refuses and the repeated start without one of its
 * riders, then compares the two request bodies.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { AuthenticationActions, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'

import { RegisterFlowService } from './journey/service'
import { goOnWithoutRiders } from './riders'

test('a start without the refused riders tells no price that has them', async () => {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  // Every start is refused, the repeated one too; only what was sent counts here.
  const requests = answerRequests({ '/journey/start': { status: 405, body: { error: { code: 405 } } } })
  const [illness, accident] = ['3', '4'].map((riderOpted) => ({ riderOpted, productElementCode: 'R' }))
  const plan = { planId: 'TL_1', productId: 'TL' }
  const request = { ...plan, premium: 6_679_900, riderDetailsList: [illness, accident] }
  await act(() => RegisterFlowService.journeyStart(request, 'JourneyStartFromPlanDetail'))
  await act(() => goOnWithoutRiders(['3'], 'JourneyStartFromPlanDetail'))
  // Keeps the bodies of starts alone, in the order sent, as other requests may be recorded beside
  // them.
  const started = requests.flatMap(({ url, body }) => (url.endsWith('/journey/start') ? [body] : []))
  // The second body lacks both rider 3 and the premium of 6,679,900, which had been reckoned with
  // it.
  expect(started).toEqual([request, { ...plan, riderDetailsList: [accident] }])
})
