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
const PREFIX = 'tavaro24/'
export const storage: Storage = prefixed(browserStorage(localStorageIfAllowed()), PREFIX)
export const asyncStorage: AsyncStorage = asAsync(storage)

/** The tabs of a browser share their texts. Tells the key of each text that another one has changed. */
export function onChangedElsewhere(tell: (key: string) => void) {
  addEventListener('storage', ({ key }) => {
    if (key?.startsWith(PREFIX)) tell(key.slice(PREFIX.length))
  })
}

export function restartWhenChangedElsewhere(text: string) {
  let isRestarting = false
  onChangedElsewhere((key) => {
    if (key !== text || isRestarting) return
    // The text may change several times in a row, and a browser may crash over a second reload during the first.
    isRestarting = true
    location.reload()
  })
}
