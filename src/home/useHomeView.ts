/*
 * Reports the first proper look at the home screen: half of it scrolled, a known user, and five
 * seconds gone by. The stored flag then ends both the timer and the listening to scrolling.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { getPercentScrolledOnScrollView } from '@/core/scroll'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { EventNameTrackEnum, setCTCustomEvent } from '@/tracking'

const HALF = 50
const WAIT = 5000

/** Tells once that this phone's user has looked through the home screen. The result takes its scrolling. */
export function useHomeView() {
  const identity = useRootSelector(AuthenticationSelectors.userIdSelector)
  const isTold = useRootSelector(OfflineSettingSelector.isAtHomeViewFirstTimeSelector)
  const [isHalfSeen, setIsHalfSeen] = useState(false)
  // Scrolling back up does not undo isHalfSeen. Signing out within the wait does make this false,
  // and the timer is cleared.
  const isDue = isHalfSeen && !!identity && !isTold

  const tell = useEffectEvent(() => {
    setCTCustomEvent(EventNameTrackEnum.HomeScreenView, { identity })
    OfflineSettingService.updateIsAtHomeViewFirstTime(true)
  })
  useEffect(() => {
    if (!isDue) return
    const timer = setTimeout(tell, WAIT)
    return () => clearTimeout(timer)
  }, [isDue])

  // Once told, the caller gets no handler, so scrolling costs nothing more.
  return isTold
    ? undefined
    : (event: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (getPercentScrolledOnScrollView(event) >= HALF) setIsHalfSeen(true)
      }
}
