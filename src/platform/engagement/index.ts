import { createReporter } from '../reporter'
import type { Engagement } from './types'

export type * from './types'

const { configure, send } = createReporter()

export const engagement: Engagement = {
  configure,
  recordEvent: (name, properties = {}) => send('event', { name, properties }),
  logIn: (profile) => send('logIn', { profile }),
  registerPush() {},
  showPush() {},
  onPushOpened: () => () => {},
}
