/*
 * Lets components follow whether the current route is a tab. `noteRoute` has to run after a change
 * of route: it makes `useIsTabShown` read the route again and then announces the screen.
 */
import { useSyncExternalStore } from 'react'

import { currentRouteName, MenuTabEnum, navigationRef } from '@/core/navigation'
import { settings } from '@/core/settings'
import { I18n } from '@/i18n'
import { createListeners } from '@/platform/listeners'
import { announceScreen } from '@/platform/screenChange'

const tabs: readonly string[] = Object.values(MenuTabEnum)
const isTabShown = () => tabs.includes(currentRouteName())

const { subscribe, emit } = createListeners<void>()

/** Told by each navigation container, since listeners of the one before are lost with it. */
export function noteRoute() {
  emit()
  const route = navigationRef.getCurrentRoute()
  // Without a current route there is nothing to announce, though the listeners have been told.
  if (!route) return
  const name = isTabShown() ? I18n.getString(route.name) : undefined
  announceScreen(route.key, name, settings.APP_NAME)
}

export const useIsTabShown = () => useSyncExternalStore(subscribe, isTabShown)
