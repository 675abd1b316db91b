import { APPLE_NAME, FB_NAME, GG_NAME } from '@/core/constants'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { AuthenFromType, FlowEnum } from '@/core/session'
import { settings } from '@/core/settings'
import { crash } from '@/platform/crash'
import { socialSignIn } from '@/platform/socialSignIn'
import { CrashlyticsEnum } from '@/tracking'

import { reportSignIn } from './reports'
import { AuthenticationService } from './service'
import { ask, showSystemError } from './steps'

export const ProviderTypeEnum = { Google: 'google', Facebook: 'facebook', Apple: 'apple' } as const
export type ProviderType = (typeof ProviderTypeEnum)[keyof typeof ProviderTypeEnum]

interface Provider {
  name: string
  /** Breadcrumbs of a sign-in, and of one that was given up. */
  signedIn?: string
  cancelled?: string
}

export const providers: Record<ProviderType, Provider> = {
  google: { name: GG_NAME, signedIn: CrashlyticsEnum.CustomerLoginWithGoogle },
  facebook: {
    name: FB_NAME,
    signedIn: CrashlyticsEnum.CustomerLoginWithFacebook,
    cancelled: CrashlyticsEnum.CustomerCancelLoginWithFacebook,
  },
  apple: { name: APPLE_NAME },
}

/** What a social account tells of a newcomer. It goes with the registration from screen to screen. */
export interface SocialProfile {
  name?: string
  isMale: boolean
  email?: string
  /** The address of the account's picture. */
  picture?: string
}

socialSignIn.configure({ address: settings.SIGN_IN_PROVIDERS_URL })

/** Lets the owner of a known account in, and leads anybody else to the registration. */
export async function signInWith(providerType: ProviderType) {
  const account = await socialSignIn.signIn(providerType)
  const { signedIn, cancelled } = providers[providerType]
  if (account === 'notAvailable') return showSystemError()
  if (account === 'cancelled') return cancelled && crash.log(cancelled)
  if (signedIn) crash.log(signedIn)

  const { credential, name, email, picture } = account
  const request = { accessToken: credential, providerType }
  const { data, error } = await ask(() => AuthenticationService.logInWithSocialNetwork(request))
  if (error) crash.record(error)
  if (data?.accessToken) {
    AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Login })
    reportSignIn(AuthenFromType.Social, 'Success')
  } else if (data) {
    const userInfor: SocialProfile = { name, isMale: true, email, picture }
    AuthenticationService.setRegisterFromType(AuthenFromType.Social)
    globalNavigate(ScreenEnum.InputPhone, { providerKey: data.providerKey, providerType, userInfor })
  }
}
