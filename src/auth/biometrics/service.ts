/*
 * Turns biometric sign-in on and off. Both ways start with the phone's own prompt, and only
 * 'passed' changes anything: the local flag is set at once, while the backend is told in the
 * background. The prompt's result goes back to the caller, who decides what to show when it did
 * not pass.
 */
import { EndPointEnum, http } from '@/backend'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { biometrics, type BiometricKind } from '@/platform/biometrics'
import { crash } from '@/platform/crash'
import { device } from '@/platform/device'
import { CrashlyticsEnum } from '@/tracking'

import { BiometricSettingActions } from './state'

const approveUseBiometrics = (isOn: boolean) =>
  void RootStore.dispatch(BiometricSettingActions.setIsApproveUseBiometrics(isOn))

/** The backend says at the next sign-in whether biometrics are on, so it must hear of every change. */
async function setIsUseBiometric(isBiometricLogin: boolean) {
  const request = { isBiometricLogin, deviceId: device.uniqueId }
  // A rejected request counts the same as an unsuccessful answer: both give false, which is only
  // logged. The local flag that choose has set stays as it is.
  const isKept = await http.user.post(EndPointEnum.SetUseBiometric, request).then(
    (result) => result.isSuccess,
    () => false,
  )
  const { CustomerCallDidUseSetBiometricSuccess, CustomerCallDidUseSetBiometricError } = CrashlyticsEnum
  crash.log(isKept ? CustomerCallDidUseSetBiometricSuccess : CustomerCallDidUseSetBiometricError)
}

function choose(isOn: boolean) {
  approveUseBiometrics(isOn)
  void setIsUseBiometric(isOn)
}

/** Asks for the face or the finger that the phone knows. */
const confirmByBiometrics = () =>
  biometrics.prompt({
    title: settings.APP_NAME,
    reason: I18n.useYourBiometricToAuthenticateWithTavaro24,
    description: I18n.pleaseScanFingerIdToContinue,
    cancelText: I18n.cancel,
  })

export const BiometricSettingService = {
  confirmByBiometrics,
  /** Follows what the backend says of the account. */
  approveUseBiometrics,
  async listeningSensorBiometric(methodLogin: BiometricKind) {
    const result = await confirmByBiometrics()
    if (result === 'passed') {
      // The flag is set before the navigation, so the success screen already finds biometrics on.
      choose(true)
      resetNavigation(ScreenEnum.SuccessApproveBiometrics, { methodLogin })
    }
    return result
  },
  async turnOffMethodUsingBiometrics() {
    const result = await confirmByBiometrics()
    if (result === 'passed') choose(false)
    return result
  },
}
