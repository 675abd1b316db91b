import * as SecureStore from 'expo-secure-store'

// Push messages start the app while the phone is locked.
export const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

/** A secret made once and kept from then on. Throws while the keychain can't be used. */
export function getOrMakeSecret(name: string, make: () => string) {
  const kept = SecureStore.getItem(name, options)
  if (kept) return kept
  const secret = make()
  SecureStore.setItem(name, secret, options)
  return secret
}
