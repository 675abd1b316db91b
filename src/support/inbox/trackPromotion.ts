/*
 * Reports a first look at the news after a delay of five seconds.
 */
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { EventNameTrackEnum, setCTCustomEvent } from '@/tracking'

const READING_TIME = 5000

/** Tells once for each phone that somebody reads the news. */
export function trackPromotion() {
  const state = RootStore.getState()
  if (OfflineSettingSelector.isUsePromotionOnFirstTimeSelector(state)) return
  // Set before the wait, not after it, so the mark does not depend on the timer.
  OfflineSettingService.updateIsUsePromotionFirstTime(true)
  // Read now: the user may change during the wait.
  const identity = currentUserId()
  setTimeout(() => setCTCustomEvent(EventNameTrackEnum.PromotionView, { identity }), READING_TIME)
}
