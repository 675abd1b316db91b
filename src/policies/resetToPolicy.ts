import { navigateToPolicyDetail, resetAndNavigateAllPolicy } from '@/core/navigation'
import { RootStore } from '@/core/state'

import { PolicySelectors } from './state'

/** Leaves everything for the page of a policy, or for all policies where it isn't known. */
export function resetToPolicy(number: string | null | undefined) {
  const policies = PolicySelectors.policyDataSelector(RootStore.getState())?.all
  const policy = number ? policies?.find(({ policyNumber }) => policyNumber === number) : undefined
  if (policy) navigateToPolicyDetail({ policy })
  else resetAndNavigateAllPolicy()
}
