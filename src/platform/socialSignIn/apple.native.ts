/*
 * Asks Apple for a sign-in, confirms the credential state of the user it returns, and shapes the
 * result into an account. A dismissed request becomes 'cancelled', while other errors go on to the
 * caller.
 */
import {
  AppleAuthenticationCredentialState,
  type AppleAuthenticationFullName,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'

import type { SocialAccount } from './types'

const partsOf = (name: AppleAuthenticationFullName) => [
  name.namePrefix,
  name.givenName,
  name.middleName,
  name.familyName,
  name.nameSuffix,
  name.nickname,
]

const isCancelled = (error: unknown) => (error as { code?: string }).code === 'ERR_REQUEST_CANCELED'

/** Name and e-mail come with the first sign-in only. */
export async function signInWithApple(): Promise<SocialAccount | 'cancelled'> {
  try {
    const { user, authorizationCode, fullName, email } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    })
    const state = await getCredentialStateAsync(user)
    // Without an authorization code there is nothing to use as the credential, so that too counts
    // as cancelled.
    if (state !== AppleAuthenticationCredentialState.AUTHORIZED || !authorizationCode) return 'cancelled'
    // Absent parts are dropped before joining, so that no stray spaces remain: Linh, null and Trần
    // give "Linh Trần".
    const name = fullName ? partsOf(fullName).filter(Boolean).join(' ') : ''
    return { credential: authorizationCode, name: name || undefined, email: email ?? undefined }
  } catch (error) {
    if (isCancelled(error)) return 'cancelled'
    throw error
  }
}
