import { AppState } from 'react-native'

import { errIcon } from '@/assets/image/error'
import { warningToastImage } from '@/assets/image/toasts'
import { GeneralInformationService } from '@/backend/generalInformation'
import { OfflineSettingService } from '@/backend/settings'
import { DELAY_2_SECOND, KeyStorageEnum } from '@/core/constants'
import { getSession } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore, writeState } from '@/core/state'
import { steps } from '@/core/steps'
import { I18n, loadTexts, onLanguageChange } from '@/i18n'
import { analytics } from '@/platform/analytics'
import { subscribeToBackButton } from '@/platform/backButton'
import { connectivity } from '@/platform/connectivity'
import { crash } from '@/platform/crash'
import { engagement } from '@/platform/engagement'
import { imageCache } from '@/platform/imageCache'
import { drawFocusRing } from '@/platform/focusRing'
import { setPageLanguage } from '@/platform/pageLanguage'
import { keepPageWidth } from '@/platform/pageWidth'
import { push } from '@/platform/push'
import { hideSplash } from '@/platform/splash'
import { asyncStorage } from '@/platform/storage'
import { checkStoreVersion } from '@/platform/storeVersion'
import { untilLoaded } from '@/platform/untilLoaded'
import { synchroniseScript } from '@/platform/updates'
import { SCREEN_WIDTH, Tone } from '@/theme'

import { noteLeaving, noteReturn, noteUse, restartIdleClock } from './idle'
import { followInstallation } from './installation'
import { followRemoteConfiguration } from './remoteConfiguration'
import { offerRequestLog } from './shake'

const { NETWORK_IS_CONNECTED } = KeyStorageEnum
/** What only later screens need waits until the first one is there. */
const LATER = 1000
/** The published values are many: storing them would hold up the first screen, which needs none. */
const PUBLISHED_VALUES_WAIT = 500

async function checkForUpdate() {
  void synchroniseScript()
  const offer = await checkStoreVersion(settings.STORE_VERSION_URL)
  // A store that doesn't answer has not taken anything back.
  if (offer) OfflineSettingService.setForceUpdate(offer.isNeeded)
}

// Requests are refused while "false" is stored. Until the phone has reported, nothing is known and nothing refused.
function followConnectivity() {
  const note = (isConnected: boolean) =>
    void asyncStorage.setItem(NETWORK_IS_CONNECTED, JSON.stringify(isConnected))
  const current = connectivity.current()
  if (current === undefined) void asyncStorage.removeItem(NETWORK_IS_CONNECTED)
  else note(current)
  return connectivity.subscribe(note)
}

/**
 * Without a profile the re-login couldn't greet the user. The home screen asks for it, which may have failed, or not
 * have been where a link led to.
 */
function completeProfile() {
  if (getSession() !== 'signedIn' || OfflineSettingService.getUserDidLogin()) return
  GeneralInformationService.needUserData().catch(() => {})
}

function followAppState() {
  void checkForUpdate()
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') {
      noteReturn()
      completeProfile()
      void checkForUpdate()
    } else {
      noteLeaving()
      writeState()
    }
  })
  return () => subscription.remove()
}

function followSession() {
  let last = getSession()
  return RootStore.subscribe(() => {
    const session = getSession()
    if (session !== last && session === 'signedIn') {
      restartIdleClock()
      setTimeout(completeProfile, LATER)
    }
    last = session
  })
}

function followLanguage() {
  const tell = () => setPageLanguage(I18n.getLanguage())
  tell()
  return onLanguageChange(tell)
}

/** Earlier versions left here what they had read from an identity card. */
const LEFT_FROM_CARD = 'scanResultsFontSide'

async function followAttribution() {
  if (settings.APPSFLYER_DEV_KEY) (await untilLoaded(() => import('@/tracking'))).startAttribution()
}

/** None of them is there without its keys. */
function startPartners() {
  engagement.configure({ account: settings.CLEVERTAP_ACCOUNT_ID, address: settings.ENGAGEMENT_URL })
  analytics.configure({ address: settings.ANALYTICS_URL })
  void followAttribution()
}

/** Messages are taken in once the first screen is there. */
function followMessages() {
  push.configure({ address: settings.PUSH_URL })
  let stop: (() => void) | undefined
  const timer = setTimeout(async () => {
    const { followPush } = await untilLoaded(() => import('@/support'))
    stop = followPush()
  }, LATER)
  return () => {
    clearTimeout(timer)
    stop?.()
  }
}

function prepareLaterScreens() {
  void asyncStorage.removeItem(LEFT_FROM_CARD)
  // A screen that finds them missing asks again.
  loadTexts().catch(() => {})
  imageCache.preloadForOffline(warningToastImage)
  imageCache.preloadForOffline(errIcon)
}

/** Everything that runs as long as the app does; answers how to stop it. */
export function startUp() {
  crash.configure({ isKept: !settings.IS_PRODUCTION })
  drawFocusRing(Tone.text)
  steps.noteUse = noteUse
  startPartners()
  const stops = [
    followConnectivity(),
    followAppState(),
    followSession(),
    followLanguage(),
    followInstallation(),
    keepPageWidth(SCREEN_WIDTH),
    followRemoteConfiguration(PUBLISHED_VALUES_WAIT),
    offerRequestLog(),
    followMessages(),
    // A press that no screen handles must not close the app.
    subscribeToBackButton(() => true),
  ]
  setTimeout(hideSplash, DELAY_2_SECOND)
  setTimeout(prepareLaterScreens, LATER)
  return () => stops.forEach((stop) => stop())
}
