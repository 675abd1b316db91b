/*
 * Gives ConfirmMPinPage the function that saves the new mPIN. Success resets the navigation to the
 * closing page, anything else shows the failure, and the returned boolean tells the page which it
 * was.
 */
import { ConfirmMPinPage } from '@/auth'
import { ask, GeneralInformationService, setSurely, showFailure } from '@/backend'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

async function save(mpin: string) {
  const answer = await ask(() => setSurely(() => GeneralInformationService.updateMPin(mpin)))
  // An answer without an error isn't enough: success must be set.
  const isSet = !!answer.data?.success
  if (isSet) resetNavigation(ScreenEnum.AccountUpdateMPinSuccessful)
  else showFailure(answer)
  return isSet
}

export default function ConfirmMPin() {
  useLanguage()
  return <ConfirmMPinPage label={I18n.confirmPassword} text={I18n.reEnterYourNewMPinToConfirm} save={save} />
}
