/** Small secrets in the safe that the phone's system keeps. */
export interface Keychain {
  get(name: string): Promise<string | undefined>
  /** False when the secret could not be kept. */
  set(name: string, secret: string): Promise<boolean>
  remove(name: string): Promise<void>
}
