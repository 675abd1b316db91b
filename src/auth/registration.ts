import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { JourneyTypeEnum } from '@/core/session'

import type { Registered } from './answers'
import type { SocialOrigin, SocialProfile } from './social'

/** Tells the backend which social account a registration is for, if it is for one. */
export const forAccount = ({ providerKey, providerType }: SocialOrigin) =>
  providerKey ? { journeyType: JourneyTypeEnum.SocialRegister, providerKey, providerType } : {}

/** What the first steps of a registration found out. */
interface KnownSoFar {
  phoneNumber: string
  userInfor?: SocialProfile
  /** The national ID, where it had to be proved. */
  nid?: string
}

/**
 * What goes from screen to screen until the mPIN is set. Nothing of it is stored before: a registration that is
 * given up leaves no trace.
 */
export interface RegistrationParams extends KnownSoFar {
  accessToken?: string
  refreshToken?: string
  leadType?: string | null
  companyName?: string | null
  name?: string
  email?: string
  gender?: string
}

/** After the number is proved: to the mPIN, or first to the details where the backend has none. */
export function goOnRegistering(registered: Registered, known: KnownSoFar) {
  const { accessToken, refreshToken, isMpinSet, userData } = registered
  const { isKycCompleted, name, email, gender, leadType, companyName } = userData ?? {}
  const params: RegistrationParams = { ...known, accessToken, refreshToken, leadType, companyName }
  if (isKycCompleted && !isMpinSet) {
    // The backend has the national ID of a verified user.
    const told = { name: name ?? '', email: email ?? '', gender: gender ?? undefined }
    resetNavigation(ScreenEnum.CreatePassword, { ...params, nid: undefined, ...told })
  } else {
    resetNavigation(ScreenEnum.BasicInfo, { ...params })
  }
}
