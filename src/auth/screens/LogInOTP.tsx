/*
 * Checks a one-time code for a registration or for the recovery of an mPIN. The page calls check
 * with the code; what register or recover returns is the message about a wrong code, and undefined
 * means there is none, because the user was led on or a failure was shown elsewhere. Registration
 * may go on to the details, the mPIN or a proof by national ID, and recovery to a new mPIN with
 * the access token it has earned.
 */
import { ask, BackEndErrorEnum, codeOf, isRefusal, reasonOf, RefusalCode, showFailure } from '@/backend'
import {
  globalGoBack,
  globalNavigate,
  resetNavigation,
  ScreenEnum,
  useParams,
  useReplace,
} from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { FlowEnum, getSession, JourneyTypeEnum } from '@/core/session'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { isProved } from '../answers'
import { PhoneCodePage } from '../components/PhoneCodePage'
import type { PhoneCodeParams, RecoveryParams } from '../params'
import { faultOfCode, leadOut } from '../refusals'
import { forAccount, goOnRegistering } from '../registration'
import { AuthenticationService } from '../service'

async function register(otpCode: string, params: PhoneCodeParams) {
  const { phoneNumber, providerKey, providerType, userInfor } = params
  const request = { mobileNumber: fmtPhoneNumber(phoneNumber), otpCode, ...forAccount(params) }
  const answer = await ask(() => AuthenticationService.registerWithValidateOTP(request))

  // A 400 is always about the code in this flow, so it is answered before leadOut gets to see it.
  if (codeOf(answer) === RefusalCode.BadRequest) return faultOfCode(answer)
  if (leadOut(answer)) return undefined
  if (reasonOf(answer) === BackEndErrorEnum.PHONE_REGISTER_EXISTED) {
    const { mobileNumber } = request
    // The details of the policy come from the first error. If there are none, spreading undefined
    // adds nothing; otherwise they are spread last and win over a field of the same name.
    const policy = answer.error?.error?.errors?.[0]?.data
    const known = { providerKey, providerType, userInfor, ...policy }
    globalNavigate(ScreenEnum.VerifyOneNidOnePhoneScreen, { mobileNumber, otp: otpCode, ...known })
  } else if (isProved(answer.data)) {
    crash.log(CrashlyticsEnum.CustomerEnterCorrectOTP)
    goOnRegistering(answer.data, { phoneNumber, userInfor })
  } else showFailure(answer)
  return undefined
}

/** Answers what is wrong with the code, or hands on what it has proved. */
async function recover(
  otpCode: string,
  { phoneNumber }: PhoneCodeParams,
  goOn: (params: RecoveryParams) => void,
) {
  const mobileNumber = fmtPhoneNumber(phoneNumber)
  const request = { mobileNumber, otpCode, journeyType: JourneyTypeEnum.ResetMpin }
  const answer = await ask(() => AuthenticationService.recoverMpinWithValidateOTP(request))
  if (isProved(answer.data)) {
    crash.log(CrashlyticsEnum.CustomerEnterCorrectOTP)
    goOn({ accessToken: answer.data.accessToken, type: FlowEnum.RecoverPassword })
    return undefined
  }
  // Here any refusal counts against the code, a 404 too, and so does an answer without success. A
  // success that brought no access token is neither, and falls through to showFailure.
  if ((answer.data && !answer.data.success) || isRefusal(answer)) return faultOfCode(answer)
  showFailure(answer)
  return undefined
}

/**
 * Someone signed in came from within the account and returns there; anyone else has no earlier
 * page worth showing and starts again at LogIn.
 */
const goBack = () => (getSession() === 'signedIn' ? globalGoBack() : resetNavigation(ScreenEnum.LogIn))

export default function LogInOTPScreenComponent() {
  const params = useParams<'LogInOTP'>()
  // A hook may only be called while rendering, so its function is taken here and passed to recover
  // as a callback.
  const replace = useReplace()
  const isRecovery = params.type === FlowEnum.RecoverPassword
  // Used for sending the code again. In a registration the spread of false adds nothing, so that
  // request goes without a journeyType.
  const request = {
    mobileNumber: fmtPhoneNumber(params.phoneNumber),
    ...(isRecovery && { journeyType: JourneyTypeEnum.ResetMpin }),
  }
  return (
    <PhoneCodePage
      phoneNumber={params.phoneNumber}
      onBack={goBack}
      // A code counts once, so nobody returns to where it was entered.
      check={(code) =>
        isRecovery
          ? recover(code, params, (proved) => replace(ScreenEnum.CreatePassword, proved))
          : register(code, params)
      }
      resend={() => AuthenticationService.registerWithGenerateOTP(request)}
    />
  )
}
