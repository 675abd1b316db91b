/*
 * Finishes both a registration and a recovery, told apart by their parameters. A recovery leads to
 * its success screen, while a registration creates the account and then offers biometrics, with
 * enterApp as what follows the offer.
 */
import { useState } from 'react'

import { ask, showRefusal } from '@/backend'
import { resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { FlowEnum } from '@/core/session'
import { I18n, useLanguage } from '@/i18n'

import { BiometricDialog, useBiometricOffer } from '../biometrics'
import { ConfirmMPinPage } from '../mPin'
import { createAccount } from '../newAccount'
import type { RecoveryParams } from '../params'
import { AuthenticationService } from '../service'

const enterApp = () =>
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Register })

async function recover(mpin: string, { accessToken }: RecoveryParams) {
  const answer = await ask(() => AuthenticationService.recoverMpin({ mpin }, accessToken))
  if (!answer.data) {
    showRefusal(answer)
    return false
  }
  // Lifts a lock left by wrong entries, since 0 stands for none.
  AuthenticationService.setCountWrongPassword(0)
  resetNavigation(ScreenEnum.RecoverPasswordSuccess)
  return true
}

/** Takes the new mPIN once more, and sets it when both are the same. */
export default function ConfirmPasswordScreen() {
  useLanguage()
  const params = useParams<'ConfirmPassword'>()
  const [isSaved, setSaved] = useState(false)
  const offer = useBiometricOffer(enterApp)

  async function save(mpin: string) {
    if ('type' in params) return recover(mpin, params)
    // An account that was created once is not created again: a further call goes straight to the
    // offer. A refused registration answers false and leaves isSaved unset, so the next try sends
    // it anew.
    if (!isSaved && !(await createAccount(mpin, params))) return false
    setSaved(true)
    await offer.start()
    return true
  }

  return (
    <>
      <ConfirmMPinPage
        label={I18n.confirmPassword}
        text={I18n.confirmPasswordSub}
        save={save}
        isSaved={isSaved}
      />
      <BiometricDialog {...offer.dialog} />
    </>
  )
}
