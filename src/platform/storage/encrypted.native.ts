import { uuid } from 'expo'
import * as SecureStore from 'expo-secure-store'
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv'

import { memoryStorage } from './memory'
import type { Storage } from './types'

const ID = 'tavaro24'
const KEY_NAME = 'storageKey'
/** Where earlier versions of the app kept everything, unencrypted. */
const PLAIN_ID = 'mmkv.default'

// Push messages start the app while the phone is locked.
const KEY_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

function getKey() {
  const held = SecureStore.getItem(KEY_NAME, KEY_OPTIONS)
  if (held) return held
  // Restored from a backup, or the keychain was emptied: nobody can read that store any more.
  if (existsMMKV(ID)) deleteMMKV(ID)
  const key = uuid.v4().replaceAll('-', '')
  SecureStore.setItem(KEY_NAME, key, KEY_OPTIONS)
  return key
}

export function openEncrypted(): Storage {
  let encryptionKey: string
  try {
    encryptionKey = getKey()
  } catch {
    // Without the keychain nothing is written: not unencrypted, and not over what is there.
    return memoryStorage()
  }

  const store = createMMKV({ id: ID, encryptionKey, encryptionType: 'AES-256' })
  if (existsMMKV(PLAIN_ID)) {
    store.importAllFrom(createMMKV({ id: PLAIN_ID }))
    deleteMMKV(PLAIN_ID)
  }
  return {
    get: (key) => store.getString(key),
    set: (key, text) => store.set(key, text),
    remove: (key) => void store.remove(key),
    keys: () => store.getAllKeys(),
  }
}
