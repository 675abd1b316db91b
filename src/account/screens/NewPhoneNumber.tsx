/*
 * Takes a new phone number and has the backend send a code to it. requestCode sorts the answer
 * into three ways: on to the code page, off to the refusal page, or a failure shown in place. The
 * account keeps its old number until the code has been checked on the next screen.
 */
import { AuthenticationService, PhoneField, SignInPage, usePhoneEntry } from '@/auth'
import { ask, BackEndErrorEnum, codeOf, reasonOf, RefusalCode, showFailure } from '@/backend'
import { Button, Card } from '@/components'
import { globalGoBack, globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

async function requestCode(phoneNumber: string) {
  // Only the backend gets the formatted number. The next screen receives it as typed and formats
  // it again for its own calls.
  const mobileNumber = fmtPhoneNumber(phoneNumber)
  const answer = await ask(() => AuthenticationService.validateNewPhoneAndGenerateOTP({ mobileNumber }))
  const errorCode = reasonOf(answer)
  // After too many requests a code is on its way.
  if (answer.data?.success || codeOf(answer) === RefusalCode.TooMany) {
    globalNavigate(ScreenEnum.AccountVerifyOTPPhoneNumber, { phoneNumber })
  } else if (errorCode === BackEndErrorEnum.PHONE_REGISTER_EXISTED) {
    // The reason goes along because UpdateRefused chooses its title by it.
    resetNavigation(ScreenEnum.UpdateProfileFailueScreen, { errorCode })
  } else {
    // An answer can lack both success and an error; it is then shown but not logged.
    if (answer.error) crash.log(CrashlyticsEnum.CustomerChangePhoneNumberWithError + codeOf(answer))
    showFailure(answer)
  }
}

export default function NewPhoneNumber() {
  useLanguage()
  const { phone, isRight, field } = usePhoneEntry()
  return (
    <SignInPage onBack={globalGoBack} title={I18n.enterNewPhoneNumber} text={I18n.pleaseEnterNewPhoneNumber}>
      <Card isForm>
        <PhoneField {...field} autoFocus />
        <Button title={I18n.continue} disabled={!isRight} onPress={() => requestCode(phone)} />
      </Card>
    </SignInPage>
  )
}
