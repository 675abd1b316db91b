/*
 * Keeps secrets in the phone's secure store, passing the same options to each call.
 */
import * as SecureStore from 'expo-secure-store'

import { succeeds } from '../succeeds'
import { options } from './madeSecret.native'
import type { Keychain } from './types'

export type { Keychain } from './types'

export const keychain: Keychain = {
  // A read that fails answers like a missing secret, so undefined doesn't prove that none is kept.
  get: (name) =>
    SecureStore.getItemAsync(name, options).then(
      (secret) => secret ?? undefined,
      () => undefined,
    ),
  set: (name, secret) => succeeds(SecureStore.setItemAsync(name, secret, options)),
  async remove(name) {
    await succeeds(SecureStore.deleteItemAsync(name, options))
  },
}
