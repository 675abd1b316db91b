import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

import { OfflineSettingSelector } from '@/backend/settings'
import { RootStore } from '@/core/state'
import { subscribeToBackButton } from '@/platform/backButton'

import { Covered } from './dialogs/modalRule'

/** Lets the phone's own back button, or the browser's, do what the one on the shown screen does. */
export function useWayBack(goBack?: () => void) {
  const navigation = use(NavigationContext)
  const isCovered = use(Covered)
  const hear = useEffectEvent(() => {
    // A screen that has opened while the app waits is asked before the sign that it does.
    if (OfflineSettingSelector.isShowGlobalLoadingSelector(RootStore.getState())) return true
    if (!goBack || isCovered || !navigation?.isFocused()) return false
    goBack()
    return true
  })
  useEffect(() => subscribeToBackButton(() => hear()), [])
}
