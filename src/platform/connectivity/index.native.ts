import { addEventListener } from '@react-native-community/netinfo'

import { createListeners } from '../listeners'
import type { Connectivity } from './types'

export type { Connectivity } from './types'

const { subscribe, emit } = createListeners<boolean>()
let current: boolean | undefined

addEventListener(({ isConnected }) => {
  if (isConnected === null || isConnected === current) return
  current = isConnected
  emit(isConnected)
})

export const connectivity: Connectivity = { current: () => current, subscribe }
