import type { ShowSystemAlert } from './types'

// The browser words its button itself.
export const showSystemAlert: ShowSystemAlert = (message) => globalThis.alert(message)
