import { greatImg } from '@/assets/image/sign-in'
import { NoticePage } from '@/components'
import { resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { FlowEnum, getSession } from '@/core/session'
import { fill, I18n, useLanguage } from '@/i18n'
import type { BiometricKind } from '@/platform/biometrics'

import { AuthenticationService } from '../service'

function nameOf(method?: BiometricKind) {
  if (method === 'face') return I18n.faceID
  return method === 'fingerprint' ? I18n.fingerprint : I18n.biometric
}

function close() {
  if (getSession() === 'signedIn') resetNavigation(ScreenEnum.Main)
  else AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Register })
}

/** Biometrics are on: the last step of a registration, or of a change in the account. */
export default function ApproveBiometricComponent() {
  useLanguage()
  const { methodLogin } = useParams<'SuccessApproveBiometrics'>()
  const text = I18n.yourFaceIDAuthenticationHasBeenAddedSuccessfullyAndSetAsYourDefaultLoginMethod
  return (
    <NoticePage
      picture={greatImg}
      title={I18n.great}
      text={fill(text, { '{%s%}': nameOf(methodLogin) })}
      answers={[{ title: I18n.close, onPress: close }]}
    />
  )
}
