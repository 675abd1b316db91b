import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

import { subscribeToBackButton } from '@/platform/backButton'

import { Covered } from './dialogs/modalRule'

/** Lets the phone's own back button, or the browser's, do what the one on the shown screen does. */
export function useWayBack(goBack?: () => void) {
  const navigation = use(NavigationContext)
  const isCovered = use(Covered)
  const hear = useEffectEvent(() => {
    if (!goBack || isCovered || !navigation?.isFocused()) return false
    goBack()
    return true
  })
  useEffect(() => subscribeToBackButton(() => hear()), [])
}
