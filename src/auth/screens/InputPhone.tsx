/*
 * Takes a phone number for a social account that is not registered yet and requests a one-time
 * code for it. The account comes in as navigation params, stays untouched while the number is
 * typed and the consent given, and is handed on to the code screen with the number. The outcomes
 * are tried in a fixed order: a lead to another page, then a sent code, then a message at the
 * field, and last a general failure.
 */
import { ask, codeOf, OfflineSettingService, RefusalCode } from '@/backend'
import { Button, Card } from '@/components'
import { globalGoBack, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { FlowEnum, JourneyTypeEnum } from '@/core/session'
import { I18n, useLanguage } from '@/i18n'

import { ConsentRow, useConsent } from '../components/ConsentRow'
import { PhoneField, usePhoneEntry } from '../components/PhoneField'
import { SignInPage } from '../components/SignInPage'
import { leadOut } from '../refusals'
import { AuthenticationService } from '../service'

/** The number that a new social account is registered with. */
export default function InputPhoneScreen() {
  useLanguage()
  const { providerKey, providerType, userInfor } = useParams<'InputPhone'>()
  const { phone, isRight, refuse, field } = usePhoneEntry()
  const consent = useConsent()

  async function requestCode() {
    const request = { mobileNumber: fmtPhoneNumber(phone), journeyType: JourneyTypeEnum.SocialRegister }
    const answer = await ask(() => AuthenticationService.registerWithGenerateOTP(request))
    const code = codeOf(answer)
    // When leadOut has dealt with the answer, nothing below may run, or a Conflict it took would
    // be told at the field as well.
    if (leadOut(answer)) return
    // TooMany leads on just like a success, so a user who asks again too soon can still enter the
    // code they hold.
    if (answer.data?.success || code === RefusalCode.TooMany) {
      const account = { providerKey, providerType, userInfor }
      resetNavigation(ScreenEnum.LogInOTP, { type: FlowEnum.Register, phoneNumber: phone, ...account })
    } else if (code === RefusalCode.Conflict) refuse('thePhoneNumberIsRegistered')
    else if (answer.error || answer.data) OfflineSettingService.showSomethingWrong(true)
  }

  return (
    <SignInPage
      onBack={globalGoBack}
      title={I18n.signUp}
      text={I18n.youHaveNotRegisteredYourSocialAccountPleaseEnterYourPhoneNumberToContinue}
    >
      <Card isForm>
        <PhoneField {...field} />
        <ConsentRow {...consent} />
        <Button title={I18n.continue} disabled={!isRight || !consent.isGiven} onPress={requestCode} />
      </Card>
    </SignInPage>
  )
}
