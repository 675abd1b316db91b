/*
 * Passes the window's online and offline events on to subscribers, while the current state is read
 * afresh from the navigator at each call.
 */
import { createListeners } from '../listeners'
import type { Connectivity } from './types'

export type { Connectivity } from './types'

const { subscribe, emit } = createListeners<boolean>()

window.addEventListener('online', () => emit(true))
window.addEventListener('offline', () => emit(false))

export const connectivity: Connectivity = {
  current: () => navigator.onLine,
  subscribe,
}
