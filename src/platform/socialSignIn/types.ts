export type SocialProvider = 'google' | 'facebook' | 'apple'

export interface SocialAccount {
  /** What the backend checks with the provider. */
  credential: string
  name?: string
  email?: string
  /** Address of the account's picture. */
  picture?: string
}

/** `notAllowed`: the provider asks for a permission that the user has refused to the app. */
export type SocialAnswer = SocialAccount | 'cancelled' | 'notAvailable' | 'notAllowed'

export interface SocialSignInOptions {
  /** Where the providers' sign-in pages for a browser are, one under each provider's name. */
  address: string
  /** What the providers know the phone app by. One that is left out can't be signed in with. */
  googleWebClientId?: string
  googleIosClientId?: string
  facebookAppId?: string
}

export interface SocialSignIn {
  configure(options: SocialSignInOptions): void
  /** The user always chooses the account anew. */
  signIn(provider: SocialProvider): Promise<SocialAnswer>
}
