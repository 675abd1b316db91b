import { Platform } from 'react-native'

import { createListeners } from '../listeners'
import { textsOf } from '../push/texts'
import type { Reply } from '../reply'
import { within } from '../within'
import type { Engagement } from './types'

export type * from './types'

type Kit = typeof import('clevertap-react-native')

/** Marks the messages that the service sends. */
const OWN_PUSH = 'wzrk_pn'
const opened = createListeners<Record<string, string>>()
/** Without an account there is no service, and nothing of it is loaded. */
let kit: Promise<Kit | undefined> | undefined
const tell = (act: (service: Kit) => unknown) =>
  void kit?.then((service) => service && act(service)).catch(() => {})

/** The service may still be looking for its answer on the net. */
const LONGEST_WAIT = 10_000
const nothing: Reply = { isSuccess: false }

type Answer = (error: unknown, said: unknown) => void
async function ask(question: (service: Kit, answer: Answer) => void): Promise<Reply> {
  const service = await kit
  if (!service) return nothing
  const reply = new Promise<Reply>((resolve) => {
    question(service, (error, said) => resolve({ isSuccess: !error, said: error || said }))
  })
  return within(LONGEST_WAIT, reply, nothing)
}

async function start() {
  const service = await import('clevertap-react-native')
  service.enableDeviceNetworkInfoReporting(true)
  service.addListener(service.CleverTapPushNotificationClicked, (extras: unknown) =>
    opened.emit(textsOf(extras)),
  )
  return service
}

export const engagement: Engagement = {
  configure({ account }) {
    if (account) kit ??= start().catch(() => undefined)
  },
  recordEvent: (name, properties = {}) => tell((service) => service.recordEvent(name, properties)),
  logIn: (profile) => tell((service) => service.onUserLogin(profile)),
  updateProfile: (profile) => tell((service) => service.profileSet(profile)),
  getDeviceId: () => ask((service, answer) => service.getCleverTapID(answer)),
  getInbox: (which) =>
    ask((service, answer) =>
      which === 'all' ? service.getAllInboxMessages(answer) : service.getUnreadInboxMessages(answer),
    ),
  markRead: (messageId) => tell((service) => service.markReadInboxMessageForId(messageId)),
  registerPush: (token) =>
    tell((service) => (Platform.OS === 'ios' ? service.registerForPush() : service.setFCMPushToken(token))),
  showPush(data) {
    if (Platform.OS === 'android' && OWN_PUSH in data) tell((service) => service.createNotification(data))
  },
  onPushOpened: opened.subscribe,
}
