import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { getSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'

/** Shows the plans that come with a free one, unless the user has already closed that popup. */
export async function offerGift() {
  const { data } = await steps.getAllItemB1G1()
  const gift = OfflineSettingSelector.popupGiftScreenSelector(RootStore.getState())
  if (!data?.buyOneGetOne?.length || !gift.isAllowShow || getSession() !== 'signedIn') return
  OfflineSettingService.setPopupGiftScreen({
    ...gift,
    visible: true,
    listItemB1G1: data.buyOneGetOne,
    isHomeScreen: true,
  })
}
