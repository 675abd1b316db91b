import { memoryStorage } from './memory'
import type { Storage } from './types'

/**
 * The browser's store may be forbidden, full or emptied at any time. What it refuses is kept for this run,
 * and its older text removed, so that an outdated one isn't restored at the next start.
 */
export function browserStorage(local: globalThis.Storage | undefined): Storage {
  const refused = memoryStorage()
  if (!local) return refused
  return {
    get: (key) => refused.get(key) ?? local.getItem(key) ?? undefined,
    set(key, text) {
      try {
        local.setItem(key, text)
        refused.remove(key)
      } catch {
        local.removeItem(key)
        refused.set(key, text)
      }
    },
    remove(key) {
      refused.remove(key)
      local.removeItem(key)
    },
    keys: () => [...new Set([...refused.keys(), ...Object.keys(local)])],
  }
}
