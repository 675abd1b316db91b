import { OfflineSettingSelector } from '@/backend'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { RootStore } from '@/core/state'

import type { PolicyRecord } from '../records'

/** Shows the cards of a policy; who has never seen the wallet is welcomed to it first. */
export function openWallet({ carrierPolicyNumber }: PolicyRecord) {
  const isKnown = OfflineSettingSelector.isShowWelcomeWalletSelector(RootStore.getState())
  if (isKnown) globalNavigate(ScreenEnum.HomeWallet, { productId: carrierPolicyNumber ?? '' })
  else globalNavigate(ScreenEnum.WelcomeToWallet)
}
