import { defineState } from '@/core/state'

/** What the user can win by renewing. */
export interface RenewalCampaign {
  /** Policies that hold a lottery code. */
  lotteryPolicies?: unknown[]
  /** Policies that earn one when they are renewed. */
  renewablePolicies?: unknown[]
}

const { field, write } = defineState({
  name: 'renewalFlowState',
  initial: {
    renewalLottery: undefined as RenewalCampaign | undefined,
    /** The campaign has opened by itself since the app started. */
    isDisplayedRenewalLottery: false,
  },
  user: 'all',
  passing: ['isDisplayedRenewalLottery'],
})

export const setRenewalCampaign = (renewalLottery?: RenewalCampaign) => write({ renewalLottery })
export const setDisplayRenewalLottery = (isDisplayedRenewalLottery: boolean) =>
  write({ isDisplayedRenewalLottery })

export const RenewalFlowSelectors = {
  renewalLotterySelector: field('renewalLottery'),
  isDisplayedRenewalLotterySelector: field('isDisplayedRenewalLottery'),
}
