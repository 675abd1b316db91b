import { createContext, use } from 'react'

import { OfflineSettingSelector } from '@/backend/settings'
import { useRootSelector } from '@/core/state'

/** Set for screens that something else covers as a whole, such as the re-login. */
export const Covered = createContext(false)

/**
 * Whether a layer that its owner wants may lie over the screens: not while they are covered, and during maintenance
 * only for internal testers. It comes back by itself when its time has come.
 */
export function useModalRule(isWanted: boolean) {
  const isCovered = use(Covered)
  const isMaintained = useRootSelector(OfflineSettingSelector.isMaintainedSelector)
  const isInternalTester = useRootSelector(OfflineSettingSelector.isInternalTesterSelector)
  return isWanted && !isCovered && (!isMaintained || isInternalTester)
}
