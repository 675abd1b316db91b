import { useSyncExternalStore } from 'react'

import { currentRouteName, MenuTabEnum } from '@/core/navigation'
import { createListeners } from '@/platform/listeners'

const tabs: readonly string[] = Object.values(MenuTabEnum)
const isTabShown = () => tabs.includes(currentRouteName())

const { subscribe, emit } = createListeners<void>()

/** Told by each navigation container, since listeners of the one before are lost with it. */
export const noteRoute = () => emit()

export const useIsTabShown = () => useSyncExternalStore(subscribe, isTabShown)
