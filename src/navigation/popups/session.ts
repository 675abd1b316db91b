import { OfflineSettingSelector, OfflineSettingService } from '@/backend/settings'
import { closeQuestions } from '@/core/questions'
import { RootStore } from '@/core/state'

import { stackShown } from '../stackShown'
import { popups } from './table'

/** The next user is offered a gift again, also after the last one has closed the offer. */
function allowGift() {
  const gift = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  OfflineSettingService.setPopupGiftScreen({ ...gift, isAllowShow: true, isHomeScreen: false })
}

/**
 * A popup goes with the screens that it lies over. What only signed-in users see may be raised on their way in, and
 * greets them there.
 */
export function closePopupsWithSession() {
  let stack = stackShown(RootStore.getState())
  return RootStore.subscribe(() => {
    const left = stack
    stack = stackShown(RootStore.getState())
    if (left === stack) return
    closeQuestions()
    for (const { stacks, isShown, close } of Object.values(popups)) {
      if (stacks.includes(left) && isShown(RootStore.getState())) close?.()
    }
    if (stack === 'signedOut') allowGift()
  })
}
