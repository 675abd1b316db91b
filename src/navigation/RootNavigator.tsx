import { NavigationContainer } from '@react-navigation/native'

import { navigationRef } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'

import { Overlays } from './popups/Overlays'
import { ScreenStack } from './Stack'

export function RootNavigator() {
  const isAuthenticated = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  const stack = isAuthenticated ? 'signedIn' : 'signedOut'
  return (
    <NavigationContainer ref={navigationRef}>
      <Overlays stack={stack}>
        <ScreenStack key={stack} stack={stack} />
      </Overlays>
    </NavigationContainer>
  )
}
