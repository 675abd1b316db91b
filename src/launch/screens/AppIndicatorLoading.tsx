import { forgetVisit } from '@/answers'
import { GeneralInformationService } from '@/backend/generalInformation'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend/settings'
import { CustomsActivityIndicatorComponent } from '@/components/Loader'
import { Screen } from '@/components/Screen'
import { useEffectOnce } from '@/core/hooks'
import { ScreenEnum, useParams, useReplace } from '@/core/navigation'
import { endSession, getSession, onSessionEnd, onSignIn } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { succeeds } from '@/platform/succeeds'
import { within } from '@/platform/within'

/** The catalogue waits until the first screen has what it needs. */
const CATALOGUE_WAIT = 500
// The screens that find nothing ask again.
const loadCatalogue = () =>
  import('@/plan').then(({ PlanService }) => PlanService.loadCatalogue()).catch(() => {})

// Users who came in by a link may have signed in without the slides, and need no introduction any more.
onSignIn(() => OfflineSettingService.saveStateFirstOpenApp(false))

/** The mPIN is asked for by name. Where the app was closed before the profile had come, that is loaded first. */
const PROFILE_WAIT = 5000
const completeProfile = () => within(PROFILE_WAIT, succeeds(GeneralInformationService.getUserData()), false)

/** Where every visit to the signed-out screens begins. */
export default function AppIndicatorLoading() {
  const { url, key } = useParams<'AppIndicatorLoading'>()
  const replace = useReplace()

  useEffectOnce(() => {
    if (url) OfflineSettingService.updateDebugBaseUrl(url)
    if (key) OfflineSettingService.updateDebugSecretKey(key)
    const state = RootStore.getState()
    I18n.setLanguage(OfflineSettingSelector.currentLangSelector(state).langCode)
    OfflineSettingService.startVisit()
    forgetVisit()
    GeneralInformationService.loadAtStart()
    setTimeout(loadCatalogue, CATALOGUE_WAIT)

    if (OfflineSettingSelector.isFirstLuanched(state)) {
      const wait = Number(settings.PRELOAD_TIME)
      if (!wait) return replace(ScreenEnum.Welcome)
      const timer = setTimeout(() => replace(ScreenEnum.Welcome), wait)
      return () => clearTimeout(timer)
    }
    let isHere = true
    const goOn = () => {
      if (!isHere) return
      if (OfflineSettingService.getUserDidLogin()) endSession('lock')
      else replace(ScreenEnum.LogIn)
    }
    if (OfflineSettingService.getUserDidLogin() || getSession() === 'guest') goOn()
    else void completeProfile().then(goOn)
    // The re-login lies over this screen, and the phone may forget its user there.
    const stop = onSessionEnd((end) => end === 'clear' && replace(ScreenEnum.LogIn))
    return () => {
      isHere = false
      stop()
    }
  })

  return (
    <Screen isStill>
      <CustomsActivityIndicatorComponent />
    </Screen>
  )
}
