/*
 * Tests the two stores that can fail underneath: the encrypted one on a phone and the browser's.
 * MMKV and the keychain are replaced by maps that outlive each openEncrypted call, so calling it
 * again plays the next start of the app. The browser's tests use localStorage itself and make its
 * writing fail.
 */
import { reloadAppAsync } from 'expo'
import { AppState, type AppStateStatus } from 'react-native'

import { browserStorage } from './browserStorage'
import { openEncrypted } from './encrypted.native'

/**
 * Keeps with each store the key it was first opened with; the plain store has none.
 */
const mockStores = new Map<string, { key?: string; texts: Map<string, string> }>()
const mockKeychain = new Map<string, string>()
let mockIsKeychainLocked = false

jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => mockStores.has(id),
  deleteMMKV: (id: string) => mockStores.delete(id),
  createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
    const store = mockStores.get(id) ?? { key: encryptionKey, texts: new Map<string, string>() }
    // Makes a wrong key fail loudly, so a store that should have been deleted or left alone can't
    // pass unnoticed.
    if (store.key !== encryptionKey) throw new Error('opened with another key')
    mockStores.set(id, store)
    return {
      texts: store.texts,
      getString: (key: string) => store.texts.get(key),
      getAllKeys: () => [...store.texts.keys()],
      set: (key: string, text: string) => store.texts.set(key, text),
      importAllFrom: (other: { texts: Map<string, string> }) =>
        other.texts.forEach((text, key) => store.texts.set(key, text)),
    }
  },
}))

jest.mock('expo-secure-store', () => ({
  getItem(name: string) {
    if (mockIsKeychainLocked) throw new Error('locked')
    return mockKeychain.get(name) ?? null
  },
  setItem: (name: string, text: string) => mockKeychain.set(name, text),
}))

// The made key is the number of stores at that moment. If the old store were still there when a
// new key is made, the key would be "1" instead of "0", and opening would throw.
jest.mock('expo', () => ({
  uuid: { v4: () => String(mockStores.size) },
  reloadAppAsync: jest.fn(async () => {}),
}))

describe('the encrypted store', () => {
  beforeEach(() => {
    mockStores.clear()
    mockKeychain.clear()
    mockIsKeychainLocked = false
  })

  it('takes over the plain store of earlier versions once, and keeps its own texts from then on', () => {
    mockStores.set('mmkv.default', { texts: new Map([['persist:root', 'old']]) })
    const storage = openEncrypted()
    // The encrypted store was empty, so the plain texts were copied; the plain store itself stays
    // until the next opening.
    expect(storage.get('persist:root')).toBe('old')

    storage.set('persist:root', 'new')
    // Now the encrypted store holds a text, so this opening deletes the plain one instead of
    // importing 'old' over 'new'.
    expect(openEncrypted().get('persist:root')).toBe('new')
    expect(mockStores.has('mmkv.default')).toBe(false)
  })

  it('starts anew when the keychain has lost the key', () => {
    openEncrypted().set('name', 'text')
    mockKeychain.clear()
    expect(openEncrypted().get('name')).toBeUndefined()
  })

  it('leaves what is stored alone while the keychain cannot be read', () => {
    openEncrypted().set('name', 'text')
    mockIsKeychainLocked = true
    // Goes to a memory store that is dropped with this run.
    openEncrypted().set('name', 'other')
    mockIsKeychainLocked = false
    expect(openEncrypted().get('name')).toBe('text')
  })

  it('is opened by a new start, once the phone is unlocked and the app is looked at', () => {
    const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} })
    mockIsKeychainLocked = true
    openEncrypted()
    // The second argument of addEventListener is the handler, called by hand from here on.
    const tell = listen.mock.calls[0]?.[1] as (state: AppStateStatus) => void
    // Active but still locked: reading the key throws, and the listener stays for another try.
    tell('active')
    mockIsKeychainLocked = false
    // Unlocked but not in view: the handler returns before it tries the keychain.
    tell('background')
    expect(reloadAppAsync).not.toHaveBeenCalled()
    tell('active')
    expect(reloadAppAsync).toHaveBeenCalledTimes(1)
  })
})

describe('the browser store', () => {
  beforeEach(() => localStorage.clear())

  it('keeps for this run what the browser refuses, and no outdated text for the next', () => {
    const storage = browserStorage(localStorage)
    storage.set('name', 'old')
    // Reading and removing still work; only writing fails, as in a full store.
    const full = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError')
    })
    storage.set('name', 'new')
    full.mockRestore()

    // The refused text is held in memory, which is asked before localStorage.
    expect(storage.get('name')).toBe('new')
    expect(storage.keys()).toEqual(['name'])
    // A second browserStorage has an empty memory, as after a restart, and 'old' must not come
    // back either.
    expect(browserStorage(localStorage).get('name')).toBeUndefined()
  })

  it('works without any store', () => {
    const storage = browserStorage(undefined)
    storage.set('name', 'text')
    expect(storage.get('name')).toBe('text')
  })
})
