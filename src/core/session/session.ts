import { createListeners } from '@/platform/listeners'
import { restartWhenChangedElsewhere } from '@/platform/storage'

import { clearUserState, recordKey, RootStore, useRootSelector, writeState, type RootState } from '../state'
import { getUserIdByToken } from '../token'
import { AuthenticationActions, AuthenticationSelectors, authentication } from './state'

// One tab of a browser must not go on as a user whom another has replaced: what is stored of the two would mix.
restartWhenChangedElsewhere(recordKey('user', authentication.name, 'userId'))

/**
 * - `guest`: no tokens.
 * - `locked`: tokens are held, but their owner has not been confirmed since the app started or the session ended.
 *   They serve to check or recover the mPIN and for nothing else.
 * - `signedIn`: confirmed; account actions are open.
 */
export type Session = 'guest' | 'locked' | 'signedIn'

export function selectSession(state: RootState): Session {
  const { accessToken, isAuthenticated, isShowEndSession } = authentication.select(state)
  if (!accessToken) return 'guest'
  return isAuthenticated && !isShowEndSession ? 'signedIn' : 'locked'
}

export const getSession = () => selectSession(RootStore.getState())
export const useSession = () => useRootSelector(selectSession)

export const currentUserId = () => AuthenticationSelectors.userIdSelector(RootStore.getState())

/**
 * - `lock`: the re-login lies over the current screen, which is still there afterwards.
 * - `expire`: back to the signed-out stack; the tokens stay.
 * - `clear`: the phone forgets the user.
 */
export type SessionEnd = 'lock' | 'expire' | 'clear'

const ends = createListeners<SessionEnd>()
/** For what a feature keeps outside the store: files, keychain entries, outside services. */
export const onSessionEnd = ends.subscribe

export function endSession(end: SessionEnd) {
  if (end === 'lock') RootStore.dispatch(AuthenticationActions.updateShowEndSession(true))
  if (end === 'expire')
    RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: false }))
  if (end === 'clear') clearUserState()
  writeState()
  ends.emit(end)
}

export interface Tokens {
  accessToken: string
  refreshToken: string
}

const signIns = createListeners<void>()
/** For what a feature loads as soon as it can ask in the user's name. */
export const onSignIn = signIns.subscribe

/**
 * Keeps a user's tokens. Whoever the phone knew before is forgotten first, so that nobody finds another person's
 * data. What the way to the tokens left in the user's state must be read before.
 */
export function holdTokens({ accessToken, refreshToken }: Tokens) {
  const { userId } = authentication.select(RootStore.getState())
  if (userId && userId !== getUserIdByToken(accessToken)) endSession('clear')
  RootStore.dispatch(AuthenticationActions.logInPhone({ accessToken, refreshToken }))
  writeState()
  signIns.emit()
}
