import { ask, showFailure, showSystemError } from '@/backend'
import { APPLE_NAME, FB_NAME, GG_NAME } from '@/core/constants'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { AuthenFromType, FlowEnum } from '@/core/session'
import { settings } from '@/core/settings'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'
import { crash } from '@/platform/crash'
import { links } from '@/platform/links'
import { socialSignIn } from '@/platform/socialSignIn'
import { CrashlyticsEnum } from '@/tracking'

import { leadOut } from './refusals'
import { reportSignIn } from './reports'
import { AuthenticationService } from './service'

export const ProviderTypeEnum = { Google: 'google', Facebook: 'facebook', Apple: 'apple' } as const
export type ProviderType = (typeof ProviderTypeEnum)[keyof typeof ProviderTypeEnum]

interface Provider {
  name: string
  /** Its sign-ins count as "social" in the reports. */
  isReported?: true
  /** Breadcrumbs of a sign-in, and of one that was given up. */
  signedIn?: string
  cancelled?: string
}

export const providers: Record<ProviderType, Provider> = {
  google: { name: GG_NAME, isReported: true, signedIn: CrashlyticsEnum.CustomerLoginWithGoogle },
  facebook: {
    name: FB_NAME,
    isReported: true,
    signedIn: CrashlyticsEnum.CustomerLoginWithFacebook,
    cancelled: CrashlyticsEnum.CustomerCancelLoginWithFacebook,
  },
  apple: { name: APPLE_NAME },
}

/** What a social account tells of a newcomer. */
export interface SocialProfile {
  name?: string
  isMale: boolean
  email?: string
  /** The address of the account's picture. */
  picture?: string
}

/** The social account that a registration began with. It goes from screen to screen. */
export interface SocialOrigin {
  providerKey?: string
  providerType?: ProviderType
  userInfor?: SocialProfile
}

socialSignIn.configure({
  address: settings.SIGN_IN_PROVIDERS_URL,
  googleWebClientId: settings.GOOGLE_WEB_CLIENT_ID,
  googleIosClientId: settings.IOS_CLIENT_ID,
  facebookAppId: settings.FACEBOOK_APP_ID,
})

/** The phone asks only once; after that its settings decide. */
const askToAllow = () =>
  showWarning(I18n.facebookNeedsTracking, {
    text2: I18n.openSettings,
    props: { onUndoCallback: () => void links.openSettings() },
  })

/** Lets the owner of a known account in, and leads anybody else to the registration. */
export async function signInWith(providerType: ProviderType) {
  const account = await socialSignIn.signIn(providerType)
  const { isReported, signedIn, cancelled } = providers[providerType]
  if (account === 'notAvailable') return showSystemError()
  if (account === 'notAllowed') return askToAllow()
  if (account === 'cancelled') return cancelled && crash.log(cancelled)
  if (signedIn) crash.log(signedIn)

  const { credential, name, email, picture } = account
  const request = { accessToken: credential, providerType }
  const answer = await ask(() => AuthenticationService.logInWithSocialNetwork(request))
  const { data, error } = answer
  if (data?.accessToken) {
    AuthenticationService.updateIsAuthenticated({ isAuthenticated: true, type: FlowEnum.Login })
    if (isReported) reportSignIn(AuthenFromType.Social, 'Success')
  } else if (data?.providerKey) {
    const userInfor: SocialProfile = { name, isMale: true, email, picture }
    const origin: SocialOrigin = { providerKey: data.providerKey, providerType, userInfor }
    if (isReported) AuthenticationService.setRegisterFromType(AuthenFromType.Social)
    globalNavigate(ScreenEnum.InputPhone, { ...origin })
  } else {
    if (error) crash.record(error)
    if (!leadOut(answer)) showFailure(answer)
  }
}
