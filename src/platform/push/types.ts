import type { Unsubscribe } from '../listeners'

/** What the sender put into the message; texts only. */
export type PushData = Record<string, string>

export interface Push {
  /** Names this phone to the sender; empty without a push service. */
  getToken(): Promise<string>
  /** Android shows messages in channels, which the user may silence one by one. */
  createChannel(channel: { id: string; name: string }): Promise<void>
  /** Registers the phone and subscribes it; false without a push service. */
  subscribeToTopic(topic: string): Promise<boolean>
  /** Messages that arrive while the app is in front. */
  onMessage(listener: (data: PushData) => void): Unsubscribe
  /** Messages whose notification the user tapped. */
  onOpened(listener: (data: PushData) => void): Unsubscribe
  /** Messages that arrive while the app is not in front; the phone waits for the handler. Set as the app loads. */
  setBackgroundHandler(handler: (data: PushData) => Promise<void>): void
}
