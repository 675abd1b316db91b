import { prefixed } from './prefixed'
import type { AsyncStorage, Storage } from './types'

/** The flags and marks kept beside the state: the same engine, out of the way of the other keys. */
export function asAsync(storage: Storage): AsyncStorage {
  const part = prefixed(storage, 'async/')
  return {
    getItem: async (key) => part.get(key),
    setItem: async (key, text) => part.set(key, text),
    removeItem: async (key) => part.remove(key),
  }
}
