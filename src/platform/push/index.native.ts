import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState, Platform } from 'react-native'

import { succeeds } from '../succeeds'
import { within } from '../within'
import type { Push, PushData } from './types'

export type * from './types'

const BACKGROUND_TASK = 'push-in-background'
/** Some networks let nobody through to the push service, which then never answers. */
const LONGEST_WAIT = 10_000

const textsOf = (data: unknown): PushData =>
  Object.fromEntries(
    Object.entries((data ?? {}) as Record<string, unknown>).flatMap(([name, value]) =>
      typeof value === 'string' ? [[name, value]] : [],
    ),
  )

// On an iPhone the sender's data comes with the cause of the notification, on Android with its content.
const dataOf = ({ request: { trigger, content } }: Notifications.Notification) =>
  textsOf(trigger && 'payload' in trigger ? trigger.payload : content.data)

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
    if (Platform.OS !== 'android') return
    const importance = Notifications.AndroidImportance.MAX
    await succeeds(Notifications.setNotificationChannelAsync(id, { name, importance, showBadge: true }))
  },
  subscribeToTopic: async (topic) =>
    Platform.OS === 'android' && succeeds(Notifications.subscribeToTopicAsync(topic)),
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(dataOf(notification)),
    )
    return () => subscription.remove()
  },
  onOpened(listener) {
    const hear = ({ notification }: Notifications.NotificationResponse) => listener(dataOf(notification))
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
