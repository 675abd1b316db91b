import type { Unsubscribe } from '../listeners'
import type { Push } from './types'

export type * from './types'

const noMessages = (): Unsubscribe => () => {}

/** A browser gets no push messages. */
export const push: Push = {
  getToken: async () => '',
  createChannel: async () => {},
  subscribeToTopic: async () => false,
  onMessage: noMessages,
  onOpened: noMessages,
  setBackgroundHandler() {},
}
