import { Platform } from 'react-native'

import { crash } from '../crash'
import type { SocialAnswer, SocialProvider, SocialSignIn, SocialSignInOptions } from './types'

export type * from './types'

let options: SocialSignInOptions = { address: '' }
let isAsking = false

// A provider's kit gets to work as it is loaded, so it is loaded by the first sign-in that needs it.
const kits: Record<SocialProvider, () => Promise<SocialAnswer>> = {
  async google() {
    const { googleWebClientId: webClientId, googleIosClientId: iosClientId } = options
    if (!webClientId || (Platform.OS === 'ios' && !iosClientId)) return 'notAvailable'
    const { signInWithGoogle } = await import('./google.native')
    return signInWithGoogle({ webClientId, iosClientId })
  },
  async facebook() {
    if (!options.facebookAppId) return 'notAvailable'
    const { signInWithFacebook } = await import('./facebook.native')
    return signInWithFacebook()
  },
  async apple() {
    if (Platform.OS !== 'ios') return 'notAvailable'
    const { signInWithApple } = await import('./apple.native')
    return signInWithApple()
  },
}

export const socialSignIn: SocialSignIn = {
  configure(given) {
    options = given
  },
  async signIn(provider) {
    // A second tap, before the provider's page has come up, is no failure.
    if (isAsking) return 'cancelled'
    isAsking = true
    try {
      return await kits[provider]()
    } catch (error) {
      crash.record(error)
      return 'notAvailable'
    } finally {
      isAsking = false
    }
  },
}
