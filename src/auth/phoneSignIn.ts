import { ask, codeOf, RefusalCode, showFailure, type Answer } from '@/backend'
import { globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { FlowEnum, JourneyTypeEnum } from '@/core/session'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import type { Success } from './answers'
import { leadOut } from './refusals'
import { AuthenticationService } from './service'

/** Lets a code be entered that was sent just now or, as some refusals tell, a moment ago. */
function enterCode(phoneNumber: string, answer: Answer<Success>, refusalsAfterCode: readonly number[]) {
  if (answer.data?.success || refusalsAfterCode.includes(codeOf(answer) ?? 0)) {
    crash.log(CrashlyticsEnum.CustomerDoInputWithOTP)
    resetNavigation(ScreenEnum.LogInOTP, { type: FlowEnum.Register, phoneNumber })
  } else if (!leadOut(answer)) {
    if (answer.error) crash.record(answer.error)
    showFailure(answer)
  }
}

/** Leads a known user to the mPIN, and anybody else to the code that went to the number. */
export async function logInByPhone(phoneNumber: string) {
  const mobileNumber = fmtPhoneNumber(phoneNumber)
  crash.log(CrashlyticsEnum.CustomerDoLogin)
  AuthenticationService.clearRegisterFromType()
  const answer = await ask(() => AuthenticationService.logInWith({ mobileNumber }))
  const { data } = answer

  if (data?.isMpinSet) {
    crash.log(CrashlyticsEnum.CustomerDoLoginWithMPin)
    globalNavigate(ScreenEnum.LogInMPin, { mpinCounter: data.mpinCounter, phoneNumber })
  } else if (data && !data.success) {
    // The number is known, but no code went to it.
    crash.log(CrashlyticsEnum.CustomerDoRegisterWithGenerateOTP)
    const request = { mobileNumber, journeyType: JourneyTypeEnum.ResetMpin }
    const second = await ask(() => AuthenticationService.registerWithGenerateOTP(request))
    enterCode(phoneNumber, second, [RefusalCode.NotFound, RefusalCode.TooMany])
  } else enterCode(phoneNumber, answer, [RefusalCode.TooMany])
}
