import { useEffect } from 'react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import {
  currentRouteName,
  MenuTabEnum,
  resetNavigation,
  resetNavigationToScreen,
  ScreenEnum,
} from '@/core/navigation'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { issuePolicyCheck, type IssuedPolicy } from '@/enrolment'

const PERIOD = Number(settings.ISSUE_CHECK_POLLING_TIME)

function offerGift(gift: object) {
  const state = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  const shown = { visible: true, isHomeScreen: false, isAllowShow: false, isShowRating: true }
  OfflineSettingService.setPopupGiftScreen({ ...state, ...shown, listItemB1G1: [gift] })
}

async function showLottery() {
  const { data } = await steps.getRenewalCampaign()
  if (!data || currentRouteName() !== ScreenEnum.PaymentSuccess) return
  resetNavigationToScreen([
    { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Home } },
    { name: ScreenEnum.RenewalLotteryCodePoliciesScreen },
  ])
}

function show(policy: IssuedPolicy) {
  resetNavigation(policy.buyType === 'B1G1' ? ScreenEnum.GiftSuccessScreen : ScreenEnum.PaymentSuccess, {
    ...policy,
  })
  if (policy.getOnePromotion) offerGift(policy.getOnePromotion)
  else if (policy.lotteryData) void showLottery()
}

/** Asks now and then whether the policy is issued, and shows it then, whatever lies above the screen that waits. */
export function useIssuedPolicy() {
  useEffect(() => {
    let isWaiting = true
    let timer = setTimeout(ask, PERIOD)
    async function ask() {
      const { data } = await issuePolicyCheck()
      if (!isWaiting) return
      if (data?.policyNumber) show(data)
      else timer = setTimeout(ask, PERIOD)
    }
    return () => {
      isWaiting = false
      clearTimeout(timer)
    }
  }, [])
}
