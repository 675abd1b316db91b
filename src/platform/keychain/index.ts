import type { Keychain } from './types'

export type { Keychain } from './types'

/** A browser has no such safe, so nothing is kept. */
export const keychain: Keychain = {
  get: async () => undefined,
  set: async () => false,
  remove: async () => {},
}
