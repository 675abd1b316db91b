import { createReporter } from '../reporter'
import type { Engagement } from './types'

export type * from './types'

const { configure, send } = createReporter()

/** By what messages find this browser. */
let pushToken: string | undefined

export const engagement: Engagement = {
  configure,
  recordEvent: (name, properties = {}) => send('event', { name, properties }),
  logIn: (profile) => send('logIn', { profile, pushToken }),
  updateProfile: (profile) => send('profile', { profile }),
  getDeviceId: async () => ({ isSuccess: false }),
  getInbox: async () => ({ isSuccess: false }),
  markRead() {},
  registerPush(token) {
    pushToken = token
  },
  showPush() {},
  onPushOpened: () => () => {},
}
