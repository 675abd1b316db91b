import { OfflineSettingService } from '@/backend'
import { Text } from '@/components'
import {
  globalGoBack,
  globalNavigate,
  navigationRef,
  resetNavigation,
  ScreenEnum,
  useParams,
} from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { MPinPage, useMPinEntry } from '../mPin'

/** A code counts once, so nobody returns to where it was entered; from there it is back to the start. */
const goBack = () => (navigationRef.canGoBack() ? globalGoBack() : resetNavigation(ScreenEnum.LogIn))

/** Takes a new mPIN, for a newcomer or for whoever forgot theirs. */
export default function CreatePasswordScreen() {
  useLanguage()
  const params = useParams<'CreatePassword'>()
  const { field } = useMPinEntry((mpin) => {
    crash.log(CrashlyticsEnum.CustomerBeginSetMPinPassword)
    OfflineSettingService.createPinCode(mpin)
    globalNavigate(ScreenEnum.ConfirmPassword, params)
    return true
  })
  return (
    <MPinPage onBack={goBack} label={I18n.createPassword} text={I18n.createPasswordSub} field={field}>
      <Text look="note" italic center>
        {I18n.createPasswordDesc}
      </Text>
    </MPinPage>
  )
}
