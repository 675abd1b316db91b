import { defineState } from '@/core/state'

interface CampaignPolicy {
  /** Empty while the policy is being issued. */
  carrierPolicyNumber?: string | null
  insurerId?: string
  productName?: string
}
export interface LotteryPolicy extends CampaignPolicy {
  lotteryCode: string
  /** When the winners are expected to be drawn. */
  estimateDialingDate?: string
}
export interface CampaignRenewal extends CampaignPolicy {
  insuredPeriodFrom?: string
  insuredPeriodTo?: string
  whatYouPay?: number
}

/** What the user can win by renewing. */
export interface RenewalCampaign {
  /** Policies that hold a lottery code. */
  lotteryPolicies?: LotteryPolicy[] | null
  /** Policies that earn one when they are renewed. */
  renewablePolicies?: CampaignRenewal[] | null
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
