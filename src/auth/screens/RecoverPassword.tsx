/*
 * Asks for the phone number again before an mPIN can be recovered. The typed number is first
 * compared on the phone with the one handed over, and only a match is sent to the backend for a
 * code. A sent code leads on to the code screen in its recovery flow, while a mismatch or an
 * unknown number is told at the field.
 */
import { ask, codeOf, RefusalCode, showFailure } from '@/backend'
import { Button, Card } from '@/components'
import { globalGoBack, globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumber, fmtPhoneNumberNot84 } from '@/core/phone'
import { FlowEnum, JourneyTypeEnum } from '@/core/session'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { PhoneField, usePhoneEntry } from '../components/PhoneField'
import { SignInPage } from '../components/SignInPage'
import { leadOut } from '../refusals'
import { AuthenticationService } from '../service'

/** Leaves the last four digits. */
const mask = (phone: string) => phone.replace(/\d(?=\d{4})/g, '*')

/** A user who forgot the mPIN proves that they know the number, and then that they hold the phone. */
export default function RecoverPasswordScreenComponent() {
  useLanguage()
  const { currentPhone = '' } = useParams<'RecoverPassword'>()
  const { phone, isRight, refuse, field } = usePhoneEntry()

  async function requestCode() {
    // Both sides are brought to the form without 84, so 0912345678 equals 84912345678. Without a
    // handed-over number there is nothing to compare, and the backend alone decides.
    if (currentPhone && fmtPhoneNumberNot84(phone) !== fmtPhoneNumberNot84(currentPhone)) {
      return refuse('phoneNumberIsNotMatched')
    }
    crash.log('Customer do recover mPin')
    const request = { mobileNumber: fmtPhoneNumber(phone), journeyType: JourneyTypeEnum.ResetMpin }
    const answer = await ask(() => AuthenticationService.recoverMpinWithGenerateOTP(request))
    if (leadOut(answer)) return
    const code = codeOf(answer)
    if (answer.data?.success || code === RefusalCode.TooMany) {
      // This screen stays beneath the next one, and the number goes on as it was typed.
      globalNavigate(ScreenEnum.LogInOTP, { type: FlowEnum.RecoverPassword, phoneNumber: phone })
    } else if (code === RefusalCode.NotFound) {
      crash.log(CrashlyticsEnum.CustomerInputPhoneNumberIncorect)
      refuse('incorrectPhoneNumberPleaseTryAgain')
    } else showFailure(answer)
  }

  // mask stars each digit that has four more behind it: 84912345678 is shown as *******5678.
  return (
    <SignInPage
      onBack={globalGoBack}
      title={I18n.titleRecoverPassword}
      text={fill(I18n.subTitleRecoverPassword, { '{%s%}': bold(mask(currentPhone)) })}
    >
      <Card isForm>
        <PhoneField hint={I18n.enterRegisteredPhoneNumber} {...field} />
        <Button title={I18n.continue} disabled={!isRight} onPress={requestCode} />
      </Card>
    </SignInPage>
  )
}
