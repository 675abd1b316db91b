/*
 * Gives NewMPinPage the words of the account flow and the way on to confirmation. The mPIN itself
 * isn't passed as a route parameter.
 */
import { NewMPinPage } from '@/auth'
import { globalGoBack, globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

const confirm = () => globalNavigate(ScreenEnum.AccountUpdateConfirmMPin)

export default function NewMPin() {
  useLanguage()
  return (
    <NewMPinPage
      onBack={globalGoBack}
      label={I18n.createNewMPin}
      text={I18n.createANewMPinToProtectYourAccount}
      goOn={confirm}
    />
  )
}
