import { checkGeneralSetting, GeneralInformationSelectors } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { RootStore } from '@/core/state'

import { application, currentJourney } from '../journey/state'

export const profile = () => GeneralInformationSelectors.userProfileSelector(RootStore.getState())

/** The pictures of the identity card that was checked earlier. */
export function cardOnFile() {
  const { kycCompleted, customerModel } = profile() ?? {}
  const { nationalIdFrontLink: front, nationalIdBackLink: back } = customerModel ?? {}
  return kycCompleted && front && back ? { front, back } : undefined
}

/** What the product wants besides the card: the face too, or only both pictures of the card. */
export const needsSelfie = () => !!application.entry('selfie') && !needsOnlyPictures()
export const needsOnlyPictures = () =>
  checkGeneralSetting(GeneralSettingPropertyEnum.IdentityNeedImageNID, currentJourney().carrierProductId)
