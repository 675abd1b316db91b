import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { coversShop } from '@/core/products'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { JourneyStartFromEnum, steps } from '@/core/steps'
import { askAnswers, untoldOf } from '@/prequote'

import type { useReferralCampaign } from './campaign'
import { journeyRequestOf, type Purchase } from './journeyRequest'
import { trackApplied } from './tracking'

export const FROM_PLAN_PAGE = JourneyStartFromEnum.JourneyStartFromPlanDetail

/** Some insurers want to be allowed to use personal data before anything else. */
async function isAllowed(productId: string) {
  const { productIdConfirmDecree13ByProduct: products } =
    OfflineSettingSelector.appConfigOnS3Selector(RootStore.getState()) ?? {}
  return !products?.includes(productId) || !!(await askUser('PopupProductDecree'))
}

/** Begins to buy what is on the page: one at a time, and not any more once the page was left. */
export function useStartPurchase(
  purchase: Omit<Purchase, 'campaign'>,
  findCampaign: ReturnType<typeof useReferralCampaign>,
) {
  const isStarting = useRef(false)
  const navigation = useNavigation()

  async function start() {
    const { plan, employees, chosen, isFirstGeneration } = purchase
    const untold = isFirstGeneration ? [] : untoldOf(plan)
    if (untold.length) {
      // A user who has told it sees the price before they buy.
      await askAnswers(plan, untold)
      return
    }
    const found = await findCampaign()
    if (!found || !(await isAllowed(plan.productId)) || !navigation.isFocused()) return
    if (coversShop(plan.productId) && employees && !chosen.length) {
      OfflineSettingService.setPopupAdditionalBenefitWarning(true)
      return
    }
    trackApplied(await steps.journeyStart(journeyRequestOf({ ...purchase, ...found }), FROM_PLAN_PAGE))
  }

  return async () => {
    if (isStarting.current) return
    isStarting.current = true
    await start().finally(() => {
      isStarting.current = false
    })
  }
}
