import { AuthenticationSelectors } from '@/core/session'
import { RootStore, type RootState } from '@/core/state'

import { OfflineSettingService } from '../settings'

type Headers = Record<string, string>

const bearer = (select: (state: RootState) => string | null): Headers => {
  const token = select(RootStore.getState())
  return token ? { Authorization: `Bearer ${token}` } : {}
}

/** What the backend knows the app by. */
export const appCredentials = (): Headers => ({ 'X-Secret-Key': OfflineSettingService.getSecretKey() })
/** What the backend knows the user by, too. */
export const userCredentials = (): Headers => ({
  ...appCredentials(),
  ...bearer(AuthenticationSelectors.tokenSelector),
})
export const gatewayCredentials = () => bearer(AuthenticationSelectors.userAppSelector)
