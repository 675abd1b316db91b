import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import {
  currentRouteName,
  MenuTabEnum,
  resetNavigation,
  resetNavigationToScreen,
  ScreenEnum,
} from '@/core/navigation'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'

import type { PaymentResult } from './records'
import type { Verdict } from './verdict'

function offerGift(gift: object) {
  const state = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  const shown = { visible: true, isHomeScreen: false, isAllowShow: false, isShowRating: true }
  OfflineSettingService.setPopupGiftScreen({ ...state, ...shown, listItemB1G1: [gift] })
}

/** Whoever has renewed a policy takes part; the code waits above the home screen, unless there is a gift to see. */
async function enterLottery({ getOnePromotion }: PaymentResult) {
  const { data } = await steps.getRenewalCampaign()
  if (!data || getOnePromotion || currentRouteName() !== ScreenEnum.PaymentSuccess) return
  resetNavigationToScreen([
    { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Home } },
    { name: ScreenEnum.RenewalLotteryCodePoliciesScreen },
  ])
}

/** The policy is there, with whatever it brings. */
export function showIssued(policy: PaymentResult) {
  resetNavigation(policy.buyType === 'B1G1' ? ScreenEnum.GiftSuccessScreen : ScreenEnum.PaymentSuccess, {
    ...policy,
  })
  if (policy.getOnePromotion) offerGift(policy.getOnePromotion)
  if (policy.lotteryData) void enterLottery(policy)
}

/** Goes on asking for the policy. */
export const showProcessing = (result: PaymentResult = {}) =>
  resetNavigation(ScreenEnum.PaymentProgressing, { result })
const showFailed = (result: PaymentResult = {}) => resetNavigation(ScreenEnum.PaymentFaild, { result })

/** The page for what is known of a payment. */
export function showOutcome(verdict: Verdict, result?: PaymentResult) {
  if (verdict === 'issued' && result) showIssued(result)
  else if (verdict === 'notPaid') showFailed(result)
  else showProcessing(result)
}
