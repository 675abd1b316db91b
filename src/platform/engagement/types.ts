import type { Unsubscribe } from '../listeners'
import type { Reply } from '../reply'

/** The service through which customers are addressed: what they do, who they are, and messages to them. */
export interface Engagement {
  /** On a phone the account counts, whose keys the build holds; in a browser the address for records. */
  configure(options: { account: string; address: string }): void
  recordEvent(name: string, properties?: object): void
  logIn(profile: object): void
  /** Adds to what is known of the user. */
  updateProfile(profile: object): void
  /** By what the service knows this phone. */
  getDeviceId(): Promise<Reply>
  /** The messages that the service keeps for this phone, apart from those that it pushes. */
  getInbox(which: 'all' | 'unread'): Promise<Reply>
  markRead(messageId: string): void
  /** Lets the service send push messages to the phone that is known by this name. */
  registerPush(token: string): void
  /** Shows a push message of the service itself, where the phone leaves that to the app. */
  showPush(data: Record<string, string>): void
  /** Taps on the service's own push messages, with what the sender added to them. */
  onPushOpened(listener: (extras: Record<string, string>) => void): Unsubscribe
}
