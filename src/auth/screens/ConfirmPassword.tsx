import { useState } from 'react'

import { ask, OfflineSettingSelector, showRefusal } from '@/backend'
import { Text } from '@/components'
import { globalGoBack, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { FlowEnum } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { BiometricDialog, useBiometricOffer } from '../biometrics'
import { MPIN_TRIES, MPinPage, useMPinEntry } from '../mPin'
import { createAccount } from '../newAccount'
import type { RecoveryParams } from '../params'
import { AuthenticationService } from '../service'

const enterApp = () =>
  AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Register })

async function recover(mpin: string, { accessToken }: RecoveryParams) {
  const answer = await ask(() => AuthenticationService.recoverMpin({ mpin }, accessToken))
  if (!answer.data) return showRefusal(answer)
  AuthenticationService.setCountWrongPassword(0)
  resetNavigation(ScreenEnum.RecoverPasswordSuccess)
}

/** Takes the new mPIN once more, and sets it when both are the same. */
export default function ConfirmPasswordScreen() {
  useLanguage()
  const params = useParams<'ConfirmPassword'>()
  const [triesLeft, setTriesLeft] = useState(MPIN_TRIES)
  const [isSaved, setSaved] = useState(false)
  const offer = useBiometricOffer(enterApp)

  const { field } = useMPinEntry(async (mpin) => {
    if (mpin !== OfflineSettingSelector.pincodeSelector(RootStore.getState())) {
      crash.log(CrashlyticsEnum.CustomerEnterWrongMatchedMPin)
      setTriesLeft(triesLeft - 1)
      return true
    }
    crash.log(CrashlyticsEnum.CustomerEnterMatchedMPin)
    if ('type' in params) await recover(mpin, params)
    else if (isSaved || (await createAccount(mpin, params))) {
      setSaved(true)
      await offer.start()
    }
    return false
  })

  return (
    <>
      <MPinPage
        onBack={() => !isSaved && globalGoBack()}
        label={I18n.confirmPassword}
        text={I18n.confirmPasswordSub}
        field={field}
        triesLeft={isSaved || triesLeft === MPIN_TRIES ? undefined : triesLeft}
        action={triesLeft ? undefined : { title: I18n.backToCreatePassword, onPress: globalGoBack }}
      >
        {isSaved ? (
          <Text look="label" greenToast center role="status">
            {I18n.reEnterNewMPinIsCorrect}
          </Text>
        ) : (
          <Text look="note" italic center>
            {I18n.createPasswordDesc}
          </Text>
        )}
      </MPinPage>
      <BiometricDialog {...offer.dialog} />
    </>
  )
}
