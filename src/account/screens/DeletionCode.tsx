/*
 * Deletes the account once the user has typed the code sent to their phone. The code passes
 * through checkCode to remove, and the same number and journey type go along with it. The
 * follow-up handed to checkCode is leave, which ends the session.
 */
import { AuthenticationService, PhoneCodePage } from '@/auth'
import { changeUser, codeOf, GeneralInformationSelectors, RefusalCode } from '@/backend'
import { globalGoBack } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { endSession, JourneyTypeEnum } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { showWarning } from '@/core/toast'
import { I18n, useLanguage } from '@/i18n'

import { checkCode } from '../checkCode'

function leave() {
  endSession('clear')
  showWarning(I18n.expiredSession)
}

/** The code that went to the user's phone deletes the account. */
export default function DeletionCode() {
  useLanguage()
  const phoneNumber = useRootSelector(GeneralInformationSelectors.phoneSeletor) ?? ''
  const request = {
    mobileNumber: fmtPhoneNumber(phoneNumber),
    journeyType: JourneyTypeEnum.DeleteAccount,
  }
  // The second function tells changeUser what shows that the change took place. Here that is a
  // refusal: Unauthorized, since a deleted account has no user data left to compare.
  const remove = (otpCode: string) =>
    changeUser(
      () => AuthenticationService.validateOTPDeleteAccount({ ...request, otpCode }),
      (known) => codeOf(known) === RefusalCode.Unauthorized,
    )
  return (
    <PhoneCodePage
      title={I18n.deleteAccount}
      phoneNumber={phoneNumber}
      onBack={globalGoBack}
      check={(otpCode) => checkCode(() => remove(otpCode), leave)}
    />
  )
}
