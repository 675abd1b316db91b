/*
 * Picks the stack from the session alone: `signedIn` when authenticated, otherwise `signedOut`.
 */
import { AuthenticationSelectors } from '@/core/session'
import type { RootState } from '@/core/state'

import type { Stack } from './routes'

export const stackShown = (state: RootState): Stack =>
  AuthenticationSelectors.isAuthenticatedSelector(state) ? 'signedIn' : 'signedOut'
