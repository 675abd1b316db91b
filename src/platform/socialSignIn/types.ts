export type SocialProvider = 'google' | 'facebook' | 'apple'

export interface SocialAccount {
  /** What the backend checks with the provider. */
  credential: string
  name?: string
  email?: string
  /** Address of the account's picture. */
  picture?: string
}

export interface SocialSignIn {
  /** Where the providers' sign-in pages are, one under each provider's name. */
  configure(options: { address: string }): void
  /** The user always chooses the account anew. */
  signIn(provider: SocialProvider): Promise<SocialAccount | 'cancelled' | 'notAvailable'>
}
