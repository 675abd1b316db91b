import { successRecoverPasswordImg } from '@/assets/image/sign-in'
import { noticePage } from '@/components'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { getSession } from '@/core/session'

import { AuthenticationService } from '../service'

/** The new mPIN is tried out at once, also by whoever changed it from within the account. */
function signInAnew() {
  if (getSession() === 'signedIn') {
    AuthenticationService.updateIsAuthenticated({ isAuthenticated: false, clearState: true })
  } else resetNavigation(ScreenEnum.LogIn)
}

export default noticePage({
  picture: successRecoverPasswordImg,
  title: 'recoverPasswordSuccessfully',
  text: 'youCanNowSignInWithYourNewPassword',
  answers: [{ title: 'backToSignIn', does: signInAnew }],
})
