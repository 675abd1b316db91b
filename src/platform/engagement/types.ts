import type { Unsubscribe } from '../listeners'

/** The service through which customers are addressed: what they do, who they are, and messages to them. */
export interface Engagement {
  /** On a phone the account counts, whose keys the build holds; in a browser the address for records. */
  configure(options: { account: string; address: string }): void
  recordEvent(name: string, properties?: object): void
  logIn(profile: object): void
  /** Lets the service send push messages to the phone that is known by this name. */
  registerPush(token: string): void
  /** Shows a push message of the service itself, where the phone leaves that to the app. */
  showPush(data: Record<string, string>): void
  /** Taps on the service's own push messages, with what the sender added to them. */
  onPushOpened(listener: (extras: Record<string, string>) => void): Unsubscribe
}
