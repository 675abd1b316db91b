import { useRoute } from '@react-navigation/native'

import { OfflineSettingSelector } from '@/backend/settings'
import { lazily } from '@/core/lazily'
import { MenuTabEnum, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'

const { Chat } = lazily<'Chat', { route: string }>(
  { Chat: async () => (await import('@/support')).loadChat() },
  () => null,
)

const places: readonly string[] = [
  MenuTabEnum.Home,
  MenuTabEnum.Policy,
  MenuTabEnum.Claim,
  ScreenEnum.SearchScreen,
  ScreenEnum.SearchExtendedScreen,
]

/** Lies over the screens on which users look around, once they are known. */
export function ChatButton() {
  const { name } = useRoute()
  const isOffered = useRootSelector(OfflineSettingSelector.isDisplayedFChatSelector)
  const isKnown = useRootSelector(AuthenticationSelectors.isLoggedInSelector)
  return isOffered && isKnown && places.includes(name) ? <Chat route={name} /> : null
}
