import { reloadAppAsync, uuid } from 'expo'
import { AppState } from 'react-native'
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv'

import { getOrMakeSecret } from '../keychain/madeSecret.native'
import { succeeds } from '../succeeds'
import { memoryStorage } from './memory'
import type { Storage } from './types'

const ID = 'tavaro24'
/** Where earlier versions of the app kept everything, unencrypted. */
const PLAIN_ID = 'mmkv.default'

function makeKey() {
  // Restored from a backup, or the keychain was emptied: nobody can read that store any more.
  if (existsMMKV(ID)) deleteMMKV(ID)
  return uuid.v4().replaceAll('-', '')
}

/** Until a phone is first unlocked, a push message may start the app, which then can't read what it keeps. */
function startAnewOnceUnlocked() {
  const opened = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return
    try {
      getOrMakeSecret('storageKey', makeKey)
    } catch {
      return
    }
    opened.remove()
    void succeeds(reloadAppAsync('The phone has been unlocked'))
  })
}

export function openEncrypted(): Storage {
  let encryptionKey: string
  try {
    encryptionKey = getOrMakeSecret('storageKey', makeKey)
  } catch {
    // Without the keychain nothing is written: not unencrypted, and not over what is there.
    startAnewOnceUnlocked()
    return memoryStorage()
  }

  const store = createMMKV({ id: ID, encryptionKey, encryptionType: 'AES-256' })
  if (existsMMKV(PLAIN_ID)) {
    // A store that has been opened must not be deleted before the next start.
    if (store.getAllKeys().length > 0) deleteMMKV(PLAIN_ID)
    else store.importAllFrom(createMMKV({ id: PLAIN_ID }))
  }
  return {
    get: (key) => store.getString(key),
    set: (key, text) => store.set(key, text),
    remove: (key) => void store.remove(key),
    keys: () => store.getAllKeys(),
  }
}
