import type { SocialSignIn } from './types'

export type * from './types'

/** Waits for the providers' own kits. */
export const socialSignIn: SocialSignIn = {
  configure() {},
  signIn: async () => 'notAvailable',
}
