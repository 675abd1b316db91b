import { OfflineSettingSelector, OfflineSettingService } from '@/backend/settings'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'

import { popups } from './table'

const isSignedIn = () => AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())

/** Who signs in next is offered a gift again, also after the last user has closed the offer. */
function allowGift() {
  const gift = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  OfflineSettingService.setPopupGiftScreen({ ...gift, isAllowShow: true, isHomeScreen: false })
}

/** A popup belongs to the session in which it was raised. */
export function closePopupsWithSession() {
  let wasSignedIn = isSignedIn()
  return RootStore.subscribe(() => {
    if (isSignedIn() === wasSignedIn) return
    wasSignedIn = !wasSignedIn
    for (const { isShown, close } of Object.values(popups)) if (isShown(RootStore.getState())) close?.()
    if (!wasSignedIn) allowGift()
  })
}
