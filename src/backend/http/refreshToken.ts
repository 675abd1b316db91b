import { AuthenticationActions, AuthenticationSelectors } from '@/core/session'
import { RootStore, writeState } from '@/core/state'

import { EndPointEnum } from '../endPoints'
import { user } from './backend'
import type { HttpResult } from './result'

interface Tokens {
  data: { accessToken: string; refreshToken: string }
}

/** By the token that is being renewed. */
const running = new Map<string, Promise<HttpResult<Tokens>>>()

async function refresh(userId: string, refreshToken: string) {
  const result = await user.post<Tokens>(EndPointEnum.RefreshToken, {
    authId: userId,
    refreshToken,
    withEBTToken: false,
  })
  // An answer that comes after a sign-out belongs to nobody.
  const isStillTheirs = AuthenticationSelectors.refreshTokenSelector(RootStore.getState()) === refreshToken
  if (result.data?.data && isStillTheirs) {
    RootStore.dispatch(AuthenticationActions.logInPhone(result.data.data))
    writeState()
  }
  return result
}

/** Renews the user's tokens. The backend takes each refresh token once, so whoever asks meanwhile shares the answer. */
export function refreshToken(): Promise<HttpResult<Tokens>> | undefined {
  const state = RootStore.getState()
  const userId = AuthenticationSelectors.userIdSelector(state)
  const token = AuthenticationSelectors.refreshTokenSelector(state)
  if (!userId || !token) return undefined
  let renewal = running.get(token)
  if (!renewal) {
    renewal = refresh(userId, token).finally(() => running.delete(token))
    running.set(token, renewal)
  }
  return renewal
}
