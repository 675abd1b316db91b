import { OfflineSettingSelector } from '@/backend'
import { useRootSelector } from '@/core/state'

/**
 * Whether a layer that its owner wants may lie over the screens: during maintenance only internal testers see any.
 * It comes back by itself when its time has come.
 */
export function useModalRule(isWanted: boolean) {
  const isMaintained = useRootSelector(OfflineSettingSelector.isMaintainedSelector)
  const isInternalTester = useRootSelector(OfflineSettingSelector.isInternalTesterSelector)
  return isWanted && (!isMaintained || isInternalTester)
}
