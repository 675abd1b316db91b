import { AuthenticationService, PhoneCodePage } from '@/auth'
import { changeUser, GeneralInformationService } from '@/backend'
import { globalGoBack, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'

import { checkCode } from '../checkCode'

/** Proves that the new number is the user's. From then on they sign in with it. */
export default function NewPhoneCode() {
  const { phoneNumber } = useParams<'AccountVerifyOTPPhoneNumber'>()
  const mobileNumber = fmtPhoneNumber(phoneNumber)

  const change = (otpCode: string) =>
    changeUser(
      () => AuthenticationService.validateOTPUpdatePhoneNumber({ mobileNumber, otpCode }),
      ({ data }) => data?.userProfile?.mobileNumber === mobileNumber,
    )

  function finish() {
    // Whoever closes the app now is asked for the mPIN of this number.
    GeneralInformationService.changeKeptProfile({ mobileNumber })
    resetNavigation(ScreenEnum.AccountUpdatePhoneNumberSuccessful)
  }

  return (
    <PhoneCodePage
      phoneNumber={phoneNumber}
      onBack={globalGoBack}
      check={(otpCode) => checkCode(() => change(otpCode), finish)}
      resend={() => AuthenticationService.registerWithGenerateOTP({ mobileNumber })}
    />
  )
}
