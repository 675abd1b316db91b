import { defineState, RootStore, type PayloadAction, type RootState } from '@/core/state'

/** What the user can win by renewing. */
export interface RenewalCampaign {
  /** Policies that hold a lottery code. */
  lotteryPolicies?: unknown[]
  /** Policies that earn one when they are renewed. */
  renewablePolicies?: unknown[]
}

const initial = {
  renewalLottery: undefined as RenewalCampaign | undefined,
  /** The campaign has opened by itself since the app started. */
  isDisplayedRenewalLottery: false,
}

const renewalFlow = defineState({
  name: 'renewalFlowState',
  initial,
  user: 'all',
  passing: ['isDisplayedRenewalLottery'],
  reducers: {
    write(state, { payload }: PayloadAction<Partial<typeof initial>>) {
      Object.assign(state, payload)
    },
  },
})

const write = (changes: Partial<typeof initial>) =>
  void RootStore.dispatch(renewalFlow.actions.write(changes))

export const setRenewalCampaign = (renewalLottery?: RenewalCampaign) => write({ renewalLottery })
export const setDisplayRenewalLottery = (isDisplayedRenewalLottery: boolean) =>
  write({ isDisplayedRenewalLottery })

export const RenewalFlowSelectors = {
  renewalLotterySelector: (state: RootState) => renewalFlow.select(state).renewalLottery,
  isDisplayedRenewalLotterySelector: (state: RootState) =>
    renewalFlow.select(state).isDisplayedRenewalLottery,
}
