import { Platform } from 'react-native'

import { machineFetch } from '../machine'
import { phone } from '../phone'
import { listening, provide } from './modules'
import { keys } from './partners'

const { modules, SharedObject } = globalThis.expo
const isIOS = Platform.OS === 'ios'

/** Where a build without settings expects every remote service. */
const HOME = 'http://localhost:3000'

class NativeResponse extends SharedObject {
  answer = new Response()
  text = () => this.answer.text()
  arrayBuffer = () => this.answer.arrayBuffer()
  startStreaming = async () => new Uint8Array(await this.answer.arrayBuffer())
  cancelStreaming() {}
  get status() {
    return this.answer.status
  }
  get statusText() {
    return this.answer.statusText
  }
  get url() {
    return this.answer.url
  }
  get redirected() {
    return this.answer.redirected
  }
  get _rawHeaders() {
    return [...this.answer.headers]
  }
}

class NativeRequest extends SharedObject {
  private stop = new AbortController()
  constructor(private response: NativeResponse) {
    super()
  }
  async start(url: string, { headers, method, redirect }: RequestInit, body?: BodyInit) {
    const address = url.replace(HOME, phone.sandbox)
    this.response.answer = await machineFetch(address, {
      headers,
      method,
      redirect,
      body: body ?? undefined,
      signal: this.stop.signal,
    })
    return this.response
  }
  cancel = () => this.stop.abort()
}

function checked(key: string) {
  if (!/^[\w.-]+$/.test(key)) throw new Error(`The keychain takes no "${key}"`)
  return key
}
const { keychain } = phone
const getKey = (key: string) => keychain.get(checked(key)) ?? null
const setKey = (value: string, key: string) => void keychain.set(checked(key), value)

// Loaded with the app, and not used by these journeys.
const unused = [
  'ExpoSharing',
  'ExpoImageManipulator',
  'ExpoDocumentPicker',
  'ExpoNotificationsHandlerModule',
  'ExpoNotificationScheduler',
  'ExpoNotificationPresenter',
  'ExpoNotificationChannelManager',
  'ExpoBadgeModule',
  'ExpoNotificationCategoriesModule',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoLightSensor',
  'ExpoNotificationChannelGroupManager',
  'ExpoTopicSubscriptionModule',
  'ExpoTaskManager',
  'ExponentImagePicker',
  'ExpoMediaLibraryNext',
]

Object.assign(modules, Object.fromEntries(unused.map((name) => [name, listening])), {
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoSecureStore: {
    getValueWithKeySync: getKey,
    getValueWithKeyAsync: async (key: string) => getKey(key),
    setValueWithKeySync: setKey,
    setValueWithKeyAsync: async (value: string, key: string) => setKey(value, key),
    deleteValueWithKeyAsync: async (key: string) => void keychain.delete(checked(key)),
  },
  ExpoLocalAuthentication: {
    hasHardwareAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [isIOS ? 2 : 1],
    isEnrolledAsync: async () => true,
    getEnrolledLevelAsync: async () => 3,
    async authenticateAsync() {
      phone.looks += 1
      return { success: true }
    },
  },
  ExponentConstants: {
    manifest: { name: 'Tavaro24', slug: 'tavaro24', extra: { settings: keys } },
    executionEnvironment: 'bare',
  },
  ExpoApplication: { nativeApplicationVersion: '1.0.138', nativeBuildVersion: '138', androidId: 'a1b2' },
  ExpoDevice: { isDevice: true, modelId: isIOS ? 'iPhone17,1' : null, osName: isIOS ? 'iOS' : 'Android' },
  LauncherIcon: { getName: () => 'plain', switchTo: () => true },
  ExpoAlternateAppIcons: { getAppIconName: () => null, setAlternateAppIcon: async () => null },
  ExpoStoreReview: { requestReview: async () => {} },
  ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide() {}, setOptions() {} },
  ExpoAsset: { downloadAsync: async (uri: string) => uri },
  ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
  ExpoImage: { Image: class extends SharedObject {}, prefetch: async () => true },
  ExpoUpdates: { isEnabled: false },
  ExpoNotificationsEmitter: {
    ...listening,
    getLastNotificationResponse: () =>
      phone.startedBy && { notification: { request: { content: { data: phone.startedBy } } } },
    clearLastNotificationResponse() {},
  },
  ExpoPushTokenManager: { ...listening, getDevicePushTokenAsync: async () => 'push-token' },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: async () => ({ granted: true }),
    requestPermissionsAsync: async () => ({ granted: true }),
  },
  NotificationsServerRegistrationModule: {
    ...listening,
    getRegistrationInfoAsync: async () => null,
    setRegistrationInfoAsync: async () => {},
  },
})

// With the preset's list the app believes that it runs within another.
provide({ NativeUnimoduleProxy: { exportedMethods: {}, viewManagersMetadata: {} } })
