import { AuthenticationActions, AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { shared } from '@/core/turns'
import { createListeners } from '@/platform/listeners'
import { succeeds } from '@/platform/succeeds'

import { WorkflowEndPointEnum } from '../endPoints'
import { answerOf, type Answer } from './answer'
import { guest } from './backend'
import { gatewayCredentials } from './credentials'

interface HomeData {
  userApp?: string
}

const renewToken = shared(async () => {
  const answer = answerOf(await guest.get<Answer<HomeData>>(WorkflowEndPointEnum.CommonAll))
  if (answer.data) RootStore.dispatch(AuthenticationActions.setUserApp(answer.data.userApp ?? ''))
  return answer
})

const arrivals = createListeners<void>()
/** From then on the product gateway answers. */
export const onHomeData = arrivals.subscribe
let hasArrived = false

/** Brings the product gateway's token, for guests too. */
export const getHomeData = shared(async () => {
  const answer = await renewToken()
  if (answer.data) {
    hasArrived = true
    arrivals.emit()
  }
  return answer
})

/**
 * The token is asked for at each start, but that may have failed, a sign-out forgets it, and an app left in memory
 * outlives it: then the next request to the gateway asks again, once, and leaves whatever the answer is. So does one
 * whose token was refused, unless there is another by now.
 */
export async function needGatewayToken(refused?: string) {
  const state = RootStore.getState()
  const isMissing = AuthenticationSelectors.userAppSelector(state) === null
  const isRefused = refused !== undefined && refused === gatewayCredentials().Authorization
  if (isMissing || isRefused || AuthenticationSelectors.isUserAppPastSelector(state)) {
    // Who hears of an arrival asks the gateway, and may be who was refused: they hear of the first one only.
    await succeeds(hasArrived ? renewToken() : getHomeData())
  }
}
