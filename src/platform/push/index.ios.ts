import { links } from '../links'
import { createListeners } from '../listeners'
import { succeeds } from '../succeeds'
import { within } from '../within'
import { textsOf } from './texts'
import type { Push, PushData } from './types'

export type * from './types'

/** Some networks let nobody through to the push service, which then never answers. */
const LONGEST_WAIT = 10_000

const arrived = createListeners<PushData>()
const opened = createListeners<PushData>()
let first: PushData | undefined

function open(data: PushData) {
  opened.emit(data)
  if (data.link) void links.open(data.link)
}

// The backend sends through Google's service, which Apple's own token doesn't reach. A build without Google's file
// has no such service, and the app does without.
const service = import('@react-native-firebase/messaging')
  .then((kit) => {
    const messaging = kit.getMessaging()
    kit.onMessage(messaging, ({ data }) => arrived.emit(textsOf(data)))
    kit.onNotificationOpenedApp(messaging, ({ data }) => open(textsOf(data)))
    return { ...kit, messaging }
  })
  .catch(() => undefined)

async function getToken() {
  const kit = await service
  if (!kit) return ''
  // The token doesn't depend on what the user answers.
  void succeeds(kit.requestPermission(kit.messaging))
  await kit.registerDeviceForRemoteMessages(kit.messaging)
  return kit.getToken(kit.messaging)
}

export const push: Push = {
  configure() {},
  getToken: () =>
    within(
      LONGEST_WAIT,
      getToken().catch(() => ''),
      '',
    ),
  async dropToken() {
    const kit = await service
    if (kit) await succeeds(kit.deleteToken(kit.messaging))
  },
  createChannel: async () => {},
  async subscribeToTopic(topic) {
    const kit = await service
    return !!kit && !!(await push.getToken()) && succeeds(kit.subscribeToTopic(kit.messaging, topic))
  },
  onMessage: arrived.subscribe,
  onOpened(listener) {
    // The tap that started the app came before anybody listened.
    void service
      .then((kit) => kit?.getInitialNotification(kit.messaging))
      .then((message) => {
        if (!message || first) return
        first = textsOf(message.data)
        open(first)
      })
      .catch(() => {})
    return opened.subscribe(listener)
  },
  setBackgroundHandler(handler) {
    void service
      .then((kit) => kit?.setBackgroundMessageHandler(kit.messaging, ({ data }) => handler(textsOf(data))))
      .catch(() => {})
  },
}
