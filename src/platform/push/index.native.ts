import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState, Platform } from 'react-native'

import { succeeds } from '../succeeds'
import type { Push, PushData } from './types'

export type * from './types'

const BACKGROUND_TASK = 'push-in-background'

const textsOf = (data: unknown): PushData =>
  Object.fromEntries(
    Object.entries((data ?? {}) as Record<string, unknown>).flatMap(([name, value]) =>
      typeof value === 'string' ? [[name, value]] : [],
    ),
  )

// On Android a message that carries no notification keeps its data one level deeper.
const backgroundData = (payload: unknown) => {
  const { data, notification } = payload as { data?: unknown; notification?: { data?: unknown } }
  return textsOf(data ?? notification?.data)
}

export const push: Push = {
  async getToken() {
    try {
      const { granted } = await Notifications.requestPermissionsAsync()
      return granted ? String((await Notifications.getDevicePushTokenAsync()).data) : ''
    } catch {
      return ''
    }
  },
  subscribeToTopic: async (topic) =>
    Platform.OS === 'android' && succeeds(Notifications.subscribeToTopicAsync(topic)),
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({ request }) =>
      listener(textsOf(request.content.data)),
    )
    return () => subscription.remove()
  },
  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      listener(textsOf(notification.request.content.data)),
    )
    return () => subscription.remove()
  },
  setBackgroundHandler(handler) {
    defineTask(BACKGROUND_TASK, async ({ data }) => {
      if (AppState.currentState !== 'active') await handler(backgroundData(data))
    })
    void succeeds(Notifications.registerTaskAsync(BACKGROUND_TASK))
  },
}
