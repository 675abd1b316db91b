import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next'

import type { SocialAnswer } from './types'

const PROFILE = 'https://graph.facebook.com/me?fields=name,email,picture.type(large)'

interface Profile {
  name?: string
  email?: string
  picture?: { data?: { url?: string } }
}

// The kit's own profile lacks the e-mail address on Android, and keeps waiting for one that doesn't come.
async function readProfile(token: string): Promise<Profile> {
  try {
    const answer = await fetch(PROFILE, { headers: { Authorization: `Bearer ${token}` } })
    return answer.ok ? await answer.json() : {}
  } catch {
    return {}
  }
}

export async function signInWithFacebook(): Promise<SocialAnswer> {
  // Whom it may not track on an iPhone, Facebook gives a proof that the backend can't check.
  if (Platform.OS === 'ios' && !(await requestTrackingPermissionsAsync()).granted) return 'notAllowed'
  Settings.initializeSDK()
  LoginManager.setLoginBehavior('web_only')
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email'])
  const token = isCancelled ? undefined : (await AccessToken.getCurrentAccessToken())?.accessToken
  if (!token) return 'cancelled'
  // The kit would keep the account on the phone, and refuse another one next time.
  LoginManager.logOut()

  const { name, email, picture } = await readProfile(token)
  return { credential: token, name, email, picture: picture?.data?.url }
}
