import type { RemoteMessage } from '@react-native-firebase/messaging'

import { links } from '../links'
import { createListeners } from '../listeners'
import { loadKit } from '../loadKit.native'
import { succeeds } from '../succeeds'
import { within } from '../within'
import { textsOf } from './texts'
import type { Push, PushData } from './types'

export type * from './types'

/** Some networks let nobody through to the push service, which then never answers. */
const LONGEST_WAIT = 10_000

const arrived = createListeners<PushData>()

// The backend sends through Google's service, which Apple's own token doesn't reach. A build without Google's file
// has no such service, and the app does without.
const service = loadKit('NativeRNFBTurboMessaging', () => import('@react-native-firebase/messaging'))
  .then((kit) => {
    if (!kit) return undefined
    const messaging = kit.getMessaging()
    kit.onMessage(messaging, ({ data }) => arrived.emit(textsOf(data)))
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
    let last: string | undefined
    function hear({ messageId, data }: RemoteMessage) {
      // Of the tap that started the app the kit tells twice, or only when it is asked.
      if (messageId && messageId === last) return
      last = messageId
      const texts = textsOf(data)
      listener(texts)
      if (texts.link) void links.open(texts.link)
    }
    const subscribed = service.then((kit) => kit?.onNotificationOpenedApp(kit.messaging, hear))
    void service
      .then((kit) => kit?.getInitialNotification(kit.messaging))
      .then((message) => message && hear(message))
      .catch(() => {})
    return () => void subscribed.then((unsubscribe) => unsubscribe?.())
  },
  setBackgroundHandler(handler) {
    void service
      .then((kit) => kit?.setBackgroundMessageHandler(kit.messaging, ({ data }) => handler(textsOf(data))))
      .catch(() => {})
  },
}
