import {
  ask,
  GeneralInformationService,
  OfflineSettingSelector,
  OfflineSettingService,
  showFailure,
  showRefusal,
} from '@/backend'
import { WELCOME_FROM_COMPANY, WELCOME_FROM_DRAVIK } from '@/core/constants'
import { inLanguage } from '@/core/language'
import { fmtPhoneNumber } from '@/core/phone'
import { AuthenFromType, AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { EventPropsTrackEnum } from '@/tracking'

import { BiometricSettingService } from './biometrics'
import type { RegistrationParams } from './registration'
import { reportSignUp, reportUser } from './reports'
import { AuthenticationService } from './service'

const loadProfile = () => GeneralInformationService.getUserData().catch(() => undefined)

/** Gives the account the picture of the social account that its registration began with. */
async function takeOverPicture(address: string) {
  await OfflineSettingService.downloadImageFromSocialNetworkToCache(address)
  const picture = OfflineSettingSelector.base64SocialNetworkImageSelector(RootStore.getState())
  if (!picture) return
  OfflineSettingService.clearBase64ImageFromCache()
  const answer = await GeneralInformationService.updateAvatar(picture).catch(() => undefined)
  if (answer?.data?.success) void loadProfile()
  else showFailure(answer ?? {}, I18n.uploadFailed)
}

/** Some newcomers are greeted on the home screen. */
function prepareWelcome({ leadType, companyName }: RegistrationParams) {
  if (leadType === WELCOME_FROM_DRAVIK) OfflineSettingService.setShowWelcomeFromDravik(true)
  if (leadType === WELCOME_FROM_COMPANY) {
    OfflineSettingService.onShowPopupWellcomeTavFromEmployee({
      isShowPopup: true,
      companyName: companyName ?? '',
    })
  }
}

/**
 * The mPIN finishes a registration: from now on there is an account, and the phone holds its tokens. Answers
 * whether it worked. The screen with the newcomer's last question opens the session.
 */
export async function createAccount(mpin: string, params: RegistrationParams) {
  const { name = '', email, gender = '', nid, accessToken = '', refreshToken = '', phoneNumber } = params
  const request = { name, email: email || null, gender, mpin, ...(nid && { nationalId: nid }) }
  const answer = await ask(() => AuthenticationService.registerWithSetMPin(request, accessToken))

  // Read before the tokens are kept: they may push an earlier user out, and what is known of them.
  const state = RootStore.getState()
  const isSocial = AuthenticationSelectors.registerFromTypeSelector(state) === AuthenFromType.Social
  const origin = isSocial ? AuthenFromType.Social : AuthenFromType.Phone
  if (!answer.data) {
    reportSignUp(origin, 'Failure')
    showRefusal(answer)
    return false
  }

  AuthenticationService.setCustomerDidLogin()
  AuthenticationService.setAuthInfo(accessToken, refreshToken)
  BiometricSettingService.approveUseBiometrics(false)
  prepareWelcome(params)
  const language = inLanguage('VI', 'EN')
  const profile = {
    name,
    gender: gender as 'Male' | 'Female',
    email,
    mobileNumber: fmtPhoneNumber(phoneNumber),
  }
  reportUser(profile, { [EventPropsTrackEnum.SetUpLang]: language })
  reportSignUp(origin, 'Success', OfflineSettingSelector.conversionDataSelector(state)?.data as object)
  OfflineSettingService.setConversionData(undefined)
  // A user who closes the app at this point is asked for the mPIN next time, by name.
  void loadProfile()
  if (params.userInfor?.picture) void takeOverPicture(params.userInfor.picture)
  return true
}
