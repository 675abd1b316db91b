import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { RootStore } from '@/core/state'

/** Whether this phone has shown how a transfer goes. */
export const isTransferKnown = () =>
  OfflineSettingSelector.isShowingBankTransferSelector(RootStore.getState())
export const noteTransferKnown = () => OfflineSettingService.setIsShowingBankTransfer(true)
