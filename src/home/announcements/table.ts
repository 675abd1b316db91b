import { OfflineSettingSelector } from '@/backend'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import type { RootState } from '@/core/state'
import { RenewalFlowSelectors, setDisplayRenewalLottery } from '@/renewals'

import { companyWelcome } from './companyWelcome'
import { crackedScreen } from './crackedScreen'

export interface Announcement {
  /** Lets the home screen be seen first, in milliseconds. */
  wait: number
  isDue: (state: RootState) => boolean
  /** Shows it, and sees to it that it isn't due any more. */
  tell: (state: RootState) => void
}

/** What the home screen has to tell by itself, the most important first. */
export const announcements: readonly Announcement[] = [
  {
    wait: 500,
    isDue: (state) => !!OfflineSettingSelector.isWelcomeFromDravikSelector(state),
    // The screen itself notes that it was seen.
    tell: () => globalNavigate(ScreenEnum.WelcomeDravikUserScreenComponent),
  },
  {
    wait: 500,
    isDue(state) {
      const { lotteryPolicies, renewablePolicies } = RenewalFlowSelectors.renewalLotterySelector(state) ?? {}
      const isOn = !!lotteryPolicies?.length || !!renewablePolicies?.length
      return isOn && !RenewalFlowSelectors.isDisplayedRenewalLotterySelector(state)
    },
    tell() {
      setDisplayRenewalLottery(true)
      globalNavigate(ScreenEnum.RenewalLotteryPoliciesScreen)
    },
  },
  { wait: 600, ...crackedScreen },
  { wait: 600, ...companyWelcome },
]
