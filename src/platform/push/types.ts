import type { Unsubscribe } from '../listeners'

/** What the sender put into the message; texts only. */
export type PushData = Record<string, string>

export interface Push {
  /** Where a browser finds the messages that a phone's own service would bring. */
  configure(options: { address: string }): void
  /** Names this phone to the sender; empty without a push service. */
  getToken(): Promise<string>
  /** From now on nobody reaches the phone by the name it had. */
  dropToken(): Promise<void>
  /** Android shows messages in channels, which the user may silence one by one. */
  createChannel(channel: { id: string; name: string }): Promise<void>
  /** Registers the phone and subscribes it; false without a push service. */
  subscribeToTopic(topic: string): Promise<boolean>
  /** Messages that arrive while the app is in front. */
  onMessage(listener: (data: PushData) => void): Unsubscribe
  /** Messages whose notification the user tapped. A `link` in them is opened afterwards. */
  onOpened(listener: (data: PushData) => void): Unsubscribe
  /** Messages that arrive while the app is not in front; the phone waits for the handler. Set as the app loads. */
  setBackgroundHandler(handler: (data: PushData) => Promise<void>): void
}
