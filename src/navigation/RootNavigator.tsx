import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useState } from 'react'

import { navigationRef, takeStart } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { useRootSelector } from '@/core/state'
import { Colors } from '@/theme'

import { useLinks } from './links/useLinks'
import { Overlays } from './popups/Overlays'
import type { Stack } from './routes'
import { ScreenStack } from './Stack'

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.SeashellPeach } }
const documentTitle = { formatter: () => settings.APP_NAME }
const ignore = () => {}

export function RootNavigator() {
  const isAuthenticated = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  const stack = isAuthenticated ? 'signedIn' : 'signedOut'
  useLinks()
  return (
    <Overlays stack={stack}>
      <Screens key={stack} stack={stack} />
    </Overlays>
  )
}

/** Nothing of one stack survives in the other. Going to a screen that the shown stack doesn't have changes nothing. */
function Screens({ stack }: { stack: Stack }) {
  const [start] = useState(takeStart)
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={start && { routes: start }}
      theme={theme}
      documentTitle={documentTitle}
      onUnhandledAction={ignore}
    >
      <ScreenStack stack={stack} />
    </NavigationContainer>
  )
}
