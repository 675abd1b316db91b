/*
 * Signs in with Google after dropping the account the kit remembers, and answers with the ID token
 * as the credential.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin'

import { succeeds } from '../succeeds'
import type { SocialAccount } from './types'

const PHONE_NUMBERS = 'https://www.googleapis.com/auth/user.phonenumbers.read'

interface ClientIds {
  webClientId: string
  iosClientId?: string
}

export async function signInWithGoogle(clientIds: ClientIds): Promise<SocialAccount | 'cancelled'> {
  GoogleSignin.configure({ ...clientIds, scopes: [PHONE_NUMBERS] })
  // Otherwise the last account would be taken again unasked.
  if (GoogleSignin.getCurrentUser()) await succeeds(GoogleSignin.revokeAccess())

  // A failed revocation doesn't get in the way, since succeeds turns it into false.
  const { data } = await GoogleSignin.signIn()
  // An answer without data or without an ID token counts as cancelled.
  if (!data?.idToken) return 'cancelled'
  const { name, email, photo } = data.user
  return { credential: data.idToken, name: name ?? undefined, email, picture: photo ?? undefined }
}
