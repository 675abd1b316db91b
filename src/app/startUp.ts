import { AppState } from 'react-native'

import { OfflineSettingService } from '@/backend'
import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore, writeState } from '@/core/state'
import { loadTexts } from '@/i18n'
import { subscribeToBackButton } from '@/platform/backButton'
import { connectivity } from '@/platform/connectivity'
import { crash } from '@/platform/crash'
import { subscribeToKeyboard } from '@/platform/keyboard'
import { asyncStorage } from '@/platform/storage'
import { checkStoreVersion } from '@/platform/storeVersion'
import { synchroniseScript } from '@/platform/updates'

import { noteLeaving, noteReturn, restartIdleClock } from './idle'
import { followRemoteConfiguration } from './remoteConfiguration'
import { offerRequestLog } from './shake'

const NETWORK = 'NETWORK_IS_CONNECTED'
/** What only later screens need waits until the first one is there. */
const LATER = 1000

async function checkForUpdate() {
  const offer = await checkStoreVersion(settings.STORE_VERSION_URL)
  if (offer) OfflineSettingService.setForceUpdate(offer.isNeeded)
}

// Requests are refused while "false" is stored. Until the phone has reported, nothing is known and nothing refused.
function followConnectivity() {
  const note = (isConnected: boolean) => void asyncStorage.setItem(NETWORK, JSON.stringify(isConnected))
  const current = connectivity.current()
  if (current === undefined) void asyncStorage.removeItem(NETWORK)
  else note(current)
  return connectivity.subscribe(note)
}

function followAppState() {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      noteLeaving()
      writeState()
      return
    }
    void checkForUpdate()
    void synchroniseScript()
    noteReturn()
  })
  return () => subscription.remove()
}

/** The idle time of whoever signs in begins with the sign-in, however long they looked around before. */
function followSignIn() {
  let wasSignedIn = false
  return RootStore.subscribe(() => {
    const isSignedIn = AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())
    if (isSignedIn && !wasSignedIn) restartIdleClock()
    wasSignedIn = isSignedIn
  })
}

/** Everything that runs as long as the app does; answers how to stop it. */
export function startUp() {
  crash.configure({ isKept: !settings.IS_PRODUCTION })
  void checkForUpdate()
  void synchroniseScript()
  // A screen that finds them missing asks again.
  setTimeout(() => loadTexts().catch(() => {}), LATER)
  const stops = [
    followConnectivity(),
    followAppState(),
    followSignIn(),
    followRemoteConfiguration(),
    offerRequestLog(),
    subscribeToKeyboard(OfflineSettingService.updateShowingKeyboard),
    // A press that no screen handles must not close the app.
    subscribeToBackButton(() => true),
  ]
  return () => stops.forEach((stop) => stop())
}
