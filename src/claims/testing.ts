import { act } from '@testing-library/react'

import { tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { ScreenEnum } from '@/core/navigation'
import { AuthenticationActions, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { hideToast } from '@/core/toast'

/** For tests: somebody has signed in and stands on a screen that says nothing. */
export function enterAsUser() {
  act(hideToast)
  renderScreen(ScreenEnum.Home, () => null)
  act(() => {
    holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
    RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  })
}
