import { useRoute } from '@react-navigation/native'

import { BackEndErrorEnum } from '@/backend'
import { getReasonErrorMessage } from '@/core/backendError'
import { globalGoBack, globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { FlowEnum, getSession } from '@/core/session'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { PhoneCodePage } from '../components/PhoneCodePage'
import { goOnRegistering } from '../registration'
import { AuthenticationService } from '../service'
import type { ProviderType, SocialProfile } from '../social'
import { ask, codeOf, isRefusal, leadToOneDevice, showRefusal } from '../steps'

interface Params {
  /** As it was typed. */
  phoneNumber: string
  type: typeof FlowEnum.Register | typeof FlowEnum.RecoverPassword
  providerKey?: string
  providerType?: ProviderType
  userInfor?: SocialProfile
}

const BAD_REQUEST = 400

async function register(otpCode: string, { phoneNumber, providerKey, providerType, userInfor }: Params) {
  const account = providerKey && ({ journeyType: 'socialRegister', providerKey, providerType } as const)
  const request = { mobileNumber: fmtPhoneNumber(phoneNumber), otpCode, ...account }
  const answer = await ask(() => AuthenticationService.registerWithValidateOTP(request))
  const errors = answer.error?.error?.errors

  if (codeOf(answer) === BAD_REQUEST) return true
  if (leadToOneDevice(answer)) return false
  if (getReasonErrorMessage(errors) === BackEndErrorEnum.PHONE_REGISTER_EXISTED) {
    const known = { providerKey, providerType, userInfor, ...errors?.[0]?.data }
    const { mobileNumber } = request
    globalNavigate(ScreenEnum.VerifyOneNidOnePhoneScreen, { mobileNumber, otp: otpCode, ...known })
  } else if (answer.data?.success) {
    crash.log(CrashlyticsEnum.CustomerEnterCorrectOTP)
    goOnRegistering(answer.data, { phoneNumber, userInfor })
  } else showRefusal(answer)
  return false
}

async function recover(otpCode: string, { phoneNumber }: Params) {
  const request = { mobileNumber: fmtPhoneNumber(phoneNumber), otpCode, journeyType: 'resetMpin' } as const
  const answer = await ask(() => AuthenticationService.recoverMpinWithValidateOTP(request))
  if (answer.data?.success) {
    crash.log(CrashlyticsEnum.CustomerEnterCorrectOTP)
    const { accessToken } = answer.data
    globalNavigate(ScreenEnum.CreatePassword, { accessToken, type: FlowEnum.RecoverPassword })
    return false
  }
  if (answer.data || isRefusal(answer)) return true
  showRefusal(answer)
  return false
}

const goBack = () => (getSession() === 'signedIn' ? globalGoBack() : resetNavigation(ScreenEnum.LogIn))

export default function LogInOTP() {
  const params = useRoute().params as Params
  const isRecovery = params.type === FlowEnum.RecoverPassword
  const request = {
    mobileNumber: fmtPhoneNumber(params.phoneNumber),
    ...(isRecovery && { journeyType: 'resetMpin' as const }),
  }
  return (
    <PhoneCodePage
      phoneNumber={params.phoneNumber}
      onBack={goBack}
      check={(code) => (isRecovery ? recover(code, params) : register(code, params))}
      resend={() => AuthenticationService.registerWithGenerateOTP(request)}
    />
  )
}
