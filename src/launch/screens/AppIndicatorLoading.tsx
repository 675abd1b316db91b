import { useRoute } from '@react-navigation/native'

import { GeneralInformationService, OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { CustomsActivityIndicatorComponent, Screen } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { ScreenEnum, useReplace } from '@/core/navigation'
import { endSession } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { PlanService } from '@/plan'

/** Where every visit to the signed-out screens begins. */
export default function AppIndicatorLoading() {
  const { url, key } = (useRoute().params ?? {}) as { url?: string; key?: string }
  const replace = useReplace()

  useEffectOnce(() => {
    if (url) OfflineSettingService.updateDebugBaseUrl(url)
    if (key) OfflineSettingService.updateDebugSecretKey(key)
    const state = RootStore.getState()
    I18n.setLanguage(OfflineSettingSelector.currentLangSelector(state).langCode)
    OfflineSettingService.startVisit()
    GeneralInformationService.loadAtStart()
    void PlanService.loadCatalogue()

    if (OfflineSettingSelector.isFirstLuanched(state)) {
      const timer = setTimeout(() => replace(ScreenEnum.Welcome), Number(settings.PRELOAD_TIME))
      return () => clearTimeout(timer)
    }
    if (OfflineSettingService.getUserDidLogin()) endSession('lock')
    else replace(ScreenEnum.LogIn)
  })

  return (
    <Screen isPaper isStill>
      <CustomsActivityIndicatorComponent />
    </Screen>
  )
}
