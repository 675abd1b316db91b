import { addEventListener, configure } from '@react-native-community/netinfo'

import { createListeners } from '../listeners'
import type { Connectivity } from './types'

export type { Connectivity } from './types'

const { subscribe, emit } = createListeners<boolean>()
let current: boolean | undefined

// An iPhone would ask another company's server each minute whether it answers, and every five seconds where it doesn't.
configure({ reachabilityShouldRun: () => false })

addEventListener(({ isConnected }) => {
  if (isConnected === null || isConnected === current) return
  current = isConnected
  emit(isConnected)
})

export const connectivity: Connectivity = { current: () => current, subscribe }
