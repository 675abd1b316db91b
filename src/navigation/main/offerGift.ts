import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import type { GiftOffer } from '@/plan'

/** The catalogue may still be on its way, or lack the plan. */
async function isForSale({ getPlanId, getProductId }: GiftOffer) {
  const { PlanService } = await import('@/plan')
  if (!PlanService.getPlanById(getPlanId, getProductId)) await PlanService.loadCatalogue()
  return !!PlanService.getPlanById(getPlanId, getProductId)
}

/** Shows the plans that come with a free one, unless the user has already closed that popup. */
export async function offerGift() {
  const { data } = await steps.getAllItemB1G1()
  const offer = data?.buyOneGetOne?.[0] as GiftOffer | undefined
  if (!offer || !(await isForSale(offer))) return
  const gift = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  if (!gift.isAllowShow || getSession() !== 'signedIn') return
  OfflineSettingService.setPopupGiftScreen({
    ...gift,
    visible: true,
    listItemB1G1: data?.buyOneGetOne ?? [],
    isHomeScreen: true,
  })
}
