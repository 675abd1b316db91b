import { Platform } from 'react-native'

import { createListeners } from '../listeners'
import type { Engagement, EngagementMessage } from './types'

export type * from './types'

type Kit = typeof import('clevertap-react-native')

const opened = createListeners<Record<string, string>>()
/** Without an account there is no service, and nothing of it is loaded. */
let kit: Promise<Kit | undefined> = Promise.resolve(undefined)
const tell = (act: (service: Kit) => unknown) =>
  void kit.then((service) => service && act(service)).catch(() => {})

async function start() {
  const service = await import('clevertap-react-native')
  service.enableDeviceNetworkInfoReporting(true)
  service.addListener(
    service.CleverTapPushNotificationClicked,
    ({ customExtras }: { customExtras?: Record<string, string> }) =>
      customExtras && opened.emit(customExtras),
  )
  return service
}

/** Android gives each message as a text. */
const parse = (message: unknown) =>
  (typeof message === 'string' ? JSON.parse(message) : message) as EngagementMessage

export const engagement: Engagement = {
  configure({ account }) {
    if (account) kit = start().catch(() => undefined)
  },
  recordEvent: (name, properties = {}) => tell((service) => service.recordEvent(name, properties)),
  logIn: (profile) => tell((service) => service.onUserLogin(profile)),
  updateProfile: (profile) => tell((service) => service.profileSet(profile)),
  registerPush: (token) =>
    tell((service) => (Platform.OS === 'ios' ? service.registerForPush() : service.setFCMPushToken(token))),
  onPushOpened: opened.subscribe,
  async getMessages() {
    const service = await kit
    if (!service) return []
    return new Promise((resolve, reject) => {
      service.getAllInboxMessages((error: object, messages: unknown) => {
        try {
          resolve(!error && Array.isArray(messages) ? messages.map(parse) : [])
        } catch (failure) {
          reject(failure as Error)
        }
      })
    })
  },
  markRead: (messageId) => tell((service) => service.markReadInboxMessageForId(messageId)),
}
