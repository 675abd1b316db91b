import type { Unsubscribe } from '../listeners'
import { createReporter } from '../reporter'

/** A message of the service's own inbox, as the service gives it. */
export type EngagementMessage = Record<string, unknown>

const { configure, send } = createReporter()

/** The service through which customers are addressed: what they do, who they are, and messages to them. */
export const engagement = {
  configure,
  recordEvent: (name: string, properties: object = {}) => send('event', { name, properties }),
  logIn: (profile: object) => send('logIn', { profile }),
  updateProfile: (profile: object) => send('profile', { profile }),

  /** Taps on the service's own push messages, with what the sender added to them. */
  onPushOpened:
    (_listener: (extras: Record<string, string>) => void): Unsubscribe =>
    () => {},
  getMessages: async (): Promise<EngagementMessage[]> => [],
  markRead(_messageId: string) {},
}
