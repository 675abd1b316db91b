import type { Storage } from './types'

/** Lasts as long as the app runs. */
export function memoryStorage(): Storage {
  const texts = new Map<string, string>()
  return {
    get: (key) => texts.get(key),
    set: (key, text) => void texts.set(key, text),
    remove: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
  }
}
