/*
 * Opens the encrypted store once, as the module loads, and builds the asynchronous one on top of
 * it, so both share one engine.
 */
import { asAsync } from './asAsync'
import { openEncrypted } from './encrypted.native'
import type { AsyncStorage, Storage } from './types'

export type { AsyncStorage, Storage } from './types'

export const storage: Storage = openEncrypted()
export const asyncStorage: AsyncStorage = asAsync(storage)

// A phone runs the app once.
export const onChangedElsewhere = (_tell: (key: string) => void) => {}
export const restartWhenChangedElsewhere = (_text: string) => {}
