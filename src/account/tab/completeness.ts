/*
 * Rates a profile by adding the weights of the parts it has, which make 100 together.
 */
import type { UserProfile } from '@/backend'

/** What each part of a profile is worth, in percent. */
export const PARTS = {
  yourInformation: 70,
  emailVerification: 20,
  profileImage: 10,
} as const

export function completenessOf(profile: UserProfile | null) {
  // Without a profile nothing counts and the total is 0; a verified email and a picture alone give
  // 20 + 10 = 30.
  const has = {
    yourInformation: profile?.kycCompleted === true,
    emailVerification: profile?.emailVerified === true,
    profileImage: !!profile?.profileImage,
  }
  const parts = Object.keys(PARTS) as (keyof typeof PARTS)[]
  return parts.reduce((total, part) => total + (has[part] ? PARTS[part] : 0), 0)
}
