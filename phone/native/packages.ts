import { phone } from '../phone'
import { listening, provide } from './modules'

provide({
  RNBackgroundActions: {
    ...listening,
    start: async ({ foregroundServiceType }: { foregroundServiceType: string[] }) =>
      void phone.services.push(`starts ${foregroundServiceType.join()}`),
    stop: async () => void phone.services.push('stops'),
  },
  RNCNetInfo: {
    ...listening,
    configure() {},
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }),
  },
  RNCDatePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: {},
  RNCWebViewModule: {},
  ReactNativeBlobUtil: {
    ...listening,
    getConstants: () => ({ CacheDir: '/cache', DocumentDir: '/documents' }),
    fetchBlob() {},
    fetchBlobForm() {},
  },
  ReactNativeSmsUserConsent: {
    ...listening,
    startNativeSmsListener: async () => {},
    stopNativeSmsListener: async () => {},
  },
})

interface Store {
  encryptionKey?: string
  texts: Map<string, string>
}
const stores = new Map<string, Store>()

jest.doMock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => stores.has(id),
  deleteMMKV: (id: string) => stores.delete(id),
  createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
    const store = stores.get(id) ?? { encryptionKey, texts: new Map<string, string>() }
    stores.set(id, store)
    if (store.encryptionKey !== encryptionKey) throw new Error('The key is wrong')
    const { texts } = store
    return {
      getString: (key: string) => texts.get(key),
      set: (key: string, text: string) => void texts.set(key, text),
      remove: (key: string) => texts.delete(key),
      getAllKeys: () => [...texts.keys()],
      importAllFrom: () => 0,
    }
  },
}))
