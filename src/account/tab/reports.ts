/*
 * Sends two tracking events of the account tab: how complete the profile is, and the first access
 * to the account information.
 */
import { OfflineSettingSelector, OfflineSettingService, type UserProfile } from '@/backend'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { getUserIdByToken } from '@/core/token'
import { EventNameTrackEnum, EventPropsTrackEnum as Prop, setCTCustomEvent } from '@/tracking'

import { completenessOf } from './completeness'

export function reportCompleteness(profile: UserProfile | null) {
  // Only all three parts together reach 100; information and email alone make 70 + 20 = 90, which
  // still counts as not completed.
  const total = completenessOf(profile)
  setCTCustomEvent(EventNameTrackEnum.ProfileUpdate, {
    [Prop.Status]: total === 100 ? Prop.Completed : Prop.NotCompleted,
    [Prop.Completeness]: total,
    [Prop.PhoneNumber]: Prop.Verified,
    [Prop.eKYCNID]: profile?.kycCompleted ? Prop.Verified : Prop.Unavailable,
  })
}

/** Told once for each installation. */
export function reportFirstAccess() {
  const state = RootStore.getState()
  const identity = getUserIdByToken(AuthenticationSelectors.tokenSelector(state))
  // Without an identity in the token the flag is left as it is, so a later press can still report.
  if (!identity || !OfflineSettingSelector.isFirstTimeOnAccountManagementSelector(state)) return
  // Lowered before the event goes out, so that the next press finds it down.
  OfflineSettingService.saveStateFirstTimeOnAccountManagement(false)
  setCTCustomEvent(EventNameTrackEnum.AccountManagementAccess, { identity })
}
