import { AuthenticationSelectors, holdTokens, currentUserId, type Tokens } from '@/core/session'
import { RootStore } from '@/core/state'

import { EndPointEnum } from '../endPoints'
import type { Answer } from './answer'
import { user } from './backend'
import type { HttpResult } from './result'

type Renewal = Promise<HttpResult<Answer<Tokens>>>

/** By the token that is being renewed. */
const running = new Map<string, Renewal>()

async function refresh(userId: string, refreshToken: string) {
  const result = await user.post<Answer<Tokens>>(EndPointEnum.RefreshToken, {
    authId: userId,
    refreshToken,
    withEBTToken: false,
  })
  // An answer that comes after a sign-out belongs to nobody.
  const isStillTheirs = AuthenticationSelectors.refreshTokenSelector(RootStore.getState()) === refreshToken
  if (result.data?.data && isStillTheirs) holdTokens(result.data.data)
  return result
}

/** Renews the user's tokens. The backend takes each refresh token once, so whoever asks meanwhile shares the answer. */
export function refreshToken(): Renewal | undefined {
  const state = RootStore.getState()
  const userId = currentUserId()
  const token = AuthenticationSelectors.refreshTokenSelector(state)
  if (!userId || !token) return undefined
  let renewal = running.get(token)
  if (!renewal) {
    renewal = refresh(userId, token).finally(() => running.delete(token))
    running.set(token, renewal)
  }
  return renewal
}
