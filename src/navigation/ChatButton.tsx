/*
 * Wraps a screen and lays the chat button over it if the route is listed in `heights`, the
 * settings offer the chat and the user is logged in. What is inside can take the button away
 * through ChatHider, and learns from FloatingButton how high its top reaches, or 0 while it is
 * hidden.
 */
import { useRoute } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { Platform } from 'react-native'

import { OfflineSettingSelector } from '@/backend/settings'
import { FloatingButton, useEdges } from '@/components/edges'
import { ChatHider } from '@/core/chat'
import { lazily } from '@/core/lazily'
import { MenuTabEnum, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { fit } from '@/theme'

const { Chat } = lazily<'Chat', { size: number; bottom: number; isAboveTabs: boolean }>(
  { Chat: async () => (await import('@/support')).loadChat() },
  () => null,
)

const SIZE = 60
const EDGE = 15
const ABOVE_TABS = Platform.select({ ios: 115, default: 80 })

/** The screens on which users look around, and how far above their foot the button stands. */
const heights: Readonly<Record<string, number | undefined>> = {
  [MenuTabEnum.Home]: ABOVE_TABS,
  [MenuTabEnum.Policy]: ABOVE_TABS,
  [MenuTabEnum.Claim]: ABOVE_TABS,
  [ScreenEnum.SearchScreen]: Platform.select({ ios: 45, default: 30 }),
  [ScreenEnum.SearchExtendedScreen]: 35,
}

/** A screen with the chat button above it, where there is one. */
export function WithChat({ children }: { children: ReactNode }) {
  // Undefined for a route that isn't listed, which is what keeps the button off that screen.
  const height = heights[useRoute().name]
  const isOffered = useRootSelector(OfflineSettingSelector.isDisplayedFChatSelector)
  const isKnown = useRootSelector(AuthenticationSelectors.isLoggedInSelector)
  const [isInTheWay, setInTheWay] = useState(false)
  const edge = useEdges().bottom + EDGE
  const isShown = isOffered && isKnown && !isInTheWay && height !== undefined
  // Keeps the button at least EDGE above the bottom inset. With an inset of 34 the edge is 49, so
  // a fitted height of 35 gives way to 49, and the button's top is at 49 + 60 = 109.
  const bottom = Math.max(fit(height ?? 0), edge)
  return (
    <ChatHider value={setInTheWay}>
      <FloatingButton value={isShown ? bottom + SIZE : 0}>{children}</FloatingButton>
      {isShown && <Chat size={SIZE} bottom={bottom} isAboveTabs={height === ABOVE_TABS} />}
    </ChatHider>
  )
}
