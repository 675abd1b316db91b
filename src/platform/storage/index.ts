import { asAsync } from './asAsync'
import { browserStorage } from './browserStorage'
import { prefixed } from './prefixed'
import type { AsyncStorage, Storage } from './types'

export type { AsyncStorage, Storage } from './types'

function localStorageIfAllowed() {
  try {
    return globalThis.localStorage
  } catch {
    return undefined
  }
}

// Other apps may be served from the same address, above all on a developer's machine.
export const storage: Storage = prefixed(browserStorage(localStorageIfAllowed()), 'tavaro24/')
export const asyncStorage: AsyncStorage = asAsync(storage)
