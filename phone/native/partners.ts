import { DeviceEventEmitter, Platform } from 'react-native'

import { phone } from '../phone'
import { listening, provide } from './modules'

/** The build holds them, so that the partners' kits are loaded. */
export const keys = { CLEVERTAP_ACCOUNT_ID: 'TEST' }

provide({
  CleverTapReact: {
    ...listening,
    getConstants: () => ({ CleverTapPushNotificationClicked: 'CleverTapPushNotificationClicked' }),
    setLibrary() {},
    onEventListenerAdded() {},
    enableDeviceNetworkInfoReporting() {},
    onUserLogin() {},
    recordEvent() {},
    registerForPush() {},
    setPushTokenAsString() {},
  },
})

const OPENED = 'messaging_notification_opened'
const message = () => phone.startedBy && { messageId: 'first', data: phone.startedBy }

// Google's kit, whose messages only an iPhone takes.
if (Platform.OS === 'ios') {
  provide({
    NativeRNFBTurboApp: {
      ...listening,
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
        FIREBASE_RAW_JSON: JSON.stringify({ messaging_ios_auto_register_for_remote_messages: false }),
      }),
      eventsNotifyReady() {},
      // A tap is told to the first who listens, and once more as what the app was started by.
      eventsAddListener(event: string) {
        const first = event === OPENED && message()
        if (first) setTimeout(() => DeviceEventEmitter.emit(`rnfb_${OPENED}`, first))
      },
      eventsRemoveListener() {},
    },
    NativeRNFBTurboMessaging: {
      ...listening,
      getInitialNotification: async () => message() ?? null,
      requestPermission: async () => 1,
      registerForRemoteNotifications: async () => {},
      getToken: async () => 'push-token',
      deleteToken: async () => {},
      subscribeToTopic: async () => {},
    },
  })
}
