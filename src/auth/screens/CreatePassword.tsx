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

import { NewMPinPage } from '../mPin'

/** A code counts once, so nobody returns to where it was entered; from there it is back to the start. */
const goBack = () => (navigationRef.canGoBack() ? globalGoBack() : resetNavigation(ScreenEnum.LogIn))

/** Takes a new mPIN, for a newcomer or for whoever forgot theirs. */
export default function CreatePasswordScreen() {
  useLanguage()
  const params = useParams<'CreatePassword'>()
  const goOn = () => {
    crash.log(CrashlyticsEnum.CustomerBeginSetMPinPassword)
    globalNavigate(ScreenEnum.ConfirmPassword, params)
  }
  return <NewMPinPage onBack={goBack} label={I18n.createPassword} text={I18n.createPasswordSub} goOn={goOn} />
}
