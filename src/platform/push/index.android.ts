import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'

import { links } from '../links'
import { succeeds } from '../succeeds'
import { within } from '../within'
import { textsOf } from './texts'
import type { Push } from './types'

export type * from './types'

const BACKGROUND_TASK = 'push-in-background'
/** Some networks let nobody through to the push service, which then never answers. */
const LONGEST_WAIT = 10_000

const dataOf = ({ request }: Notifications.Notification) => textsOf(request.content.data)

export const push: Push = {
  configure() {},
  getToken() {
    // The token doesn't depend on what the user answers.
    void succeeds(Notifications.requestPermissionsAsync())
    const token = Notifications.getDevicePushTokenAsync().then(
      ({ data }) => String(data),
      () => '',
    )
    return within(LONGEST_WAIT, token, '')
  },
  async dropToken() {
    await succeeds(Notifications.unregisterForNotificationsAsync())
  },
  async createChannel({ id, name }) {
    const importance = Notifications.AndroidImportance.MAX
    await succeeds(Notifications.setNotificationChannelAsync(id, { name, importance, showBadge: true }))
  },
  subscribeToTopic: (topic) => succeeds(Notifications.subscribeToTopicAsync(topic)),
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(dataOf(notification)),
    )
    return () => subscription.remove()
  },
  onOpened(listener) {
    function hear({ notification }: Notifications.NotificationResponse) {
      const data = dataOf(notification)
      listener(data)
      if (data.link) void links.open(data.link)
    }
    // The tap that started the app came before anybody listened.
    const first = Notifications.getLastNotificationResponse()
    if (first) hear(first)
    Notifications.clearLastNotificationResponse()
    const subscription = Notifications.addNotificationResponseReceivedListener(hear)
    return () => subscription.remove()
  },
  setBackgroundHandler(handler) {
    defineTask<{ data?: unknown }>(BACKGROUND_TASK, async ({ data: message }) => {
      if (AppState.currentState !== 'active') await handler(textsOf(message.data))
    })
    void succeeds(Notifications.registerTaskAsync(BACKGROUND_TASK))
  },
}
