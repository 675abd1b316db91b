/*
 * Signs a user in by mPIN and counts wrong entries down to the lock. A whole entry goes from the
 * page to signIn, which picks the token or the phone number as proof, has checkMPin judge the
 * answer, and updates the session when it matches. What comes back is the number of tries left, or
 * undefined when the entry was not wrong; the screen keeps that number as its only state and
 * derives the lock and the recovery button from it.
 */
import { useState } from 'react'

import { codeOf, GeneralInformationSelectors, RefusalCode } from '@/backend'
import { globalGoBack, globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumber } from '@/core/phone'
import { AuthenFromType, AuthenticationSelectors, FlowEnum } from '@/core/session'
import { RootStore } from '@/core/state'
import { isValidToken } from '@/core/token'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { BiometricSettingService } from '../biometrics'
import { checkMPin, MPIN_TRIES, MPinPage, useMPinEntry } from '../mPin'
import { reportPhoneSignIn, reportSignIn } from '../reports'
import { AuthenticationService } from '../service'

/** A token left from an earlier visit proves its owner, so it serves only when they are who signs in now. */
function holdsTokenOf(mobileNumber: string) {
  const state = RootStore.getState()
  const owner = GeneralInformationSelectors.phoneSeletor(state)
  // The profile's number must be in the form fmtPhoneNumber gives, such as +84912345678; in any
  // other form the comparison fails and the mPIN is checked by phone.
  return isValidToken(AuthenticationSelectors.tokenSelector(state)) && owner === mobileNumber
}

/** Answers how many tries are left after a wrong mPIN. */
async function signIn(mpin: string, phoneNumber: string) {
  const mobileNumber = fmtPhoneNumber(phoneNumber)
  // Changed inside the callback and read after it, so the steps below know which request really
  // gave the verdict.
  let isByToken = holdsTokenOf(mobileNumber)
  const verdict = await checkMPin(async () => {
    if (isByToken) {
      crash.log(CrashlyticsEnum.CustomerDoValidateWithMPin)
      const answer = await AuthenticationService.validateMPin({ mpin })
      // The backend may have ended that visit before its time.
      if (codeOf(answer) !== RefusalCode.Unauthorized) return answer
      // The same mPIN now goes on to the request by phone, and the attempt counts as a sign-in by
      // phone from here on.
      isByToken = false
    }
    crash.log(CrashlyticsEnum.CustomerDoLoginWithMPinAndPhone)
    return AuthenticationService.validateMPinPhone({ mpin, mobileNumber })
  })
  if (!verdict?.isMatched) {
    if (verdict?.triesLeft && !isByToken) reportSignIn(AuthenFromType.Phone, 'Failure')
    return verdict?.triesLeft
  }
  if (!isByToken) {
    // Follows the phone answer alone, where a missing biometricLogin counts as false. A sign-in by
    // token leaves the setting as it was.
    BiometricSettingService.approveUseBiometrics(!!verdict.checked.biometricLogin)
    reportPhoneSignIn()
  }
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Login })
  return undefined
}

export default function LoginMPinScreen() {
  useLanguage()
  const { mpinCounter, phoneNumber } = useParams<'LogInMPin'>()
  // Zero means locked and undefined means nothing to tell yet, so a user who arrives with 3 wrong
  // entries sees no warning until the next one.
  const [triesLeft, setTriesLeft] = useState(mpinCounter === MPIN_TRIES ? 0 : undefined)
  const { field } = useMPinEntry(async (mpin) => {
    const left = await signIn(mpin, phoneNumber)
    if (left !== undefined) setTriesLeft(left)
    // True tells the entry that the mPIN was wrong. The comparison is with undefined because 0
    // tries left is a wrong entry too.
    return left !== undefined
  })

  // With tries left the button speaks of a forgotten mPIN, at 0 of recovering it; both open the
  // same screen.
  const recover = {
    title: triesLeft ? I18n.forgotPassword : I18n.recoverPassword,
    onPress: () => globalNavigate(ScreenEnum.RecoverPassword, { currentPhone: phoneNumber }),
  }
  return (
    <MPinPage
      onBack={globalGoBack}
      label={I18n.signIn}
      text={I18n.enterPasswordToSignIn}
      field={field}
      triesLeft={triesLeft}
      action={triesLeft === undefined ? undefined : recover}
    />
  )
}
