import { ConfirmMPinPage } from '@/auth'
import { ask, GeneralInformationService, showRefusal } from '@/backend'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

async function save(mpin: string) {
  const answer = await ask(() => GeneralInformationService.updateMPin(mpin))
  if (answer.data?.success) resetNavigation(ScreenEnum.AccountUpdateMPinSuccessful)
  else showRefusal(answer)
}

export default function ConfirmMPin() {
  useLanguage()
  return <ConfirmMPinPage label={I18n.confirmPassword} text={I18n.reEnterYourNewMPinToConfirm} save={save} />
}
