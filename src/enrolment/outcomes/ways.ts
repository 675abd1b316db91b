import { lastBegun } from '@/core/begun'
import { MenuTabEnum, resetNavigation, ScreenEnum } from '@/core/navigation'

import { RegisterFlowService } from '../journey/service'
import { lastStart } from '../journey/state'
import { openProductsLike } from '../journey/wayBack'

// The ways on from a page that ends or interrupts an application.

export const openPolicies = (stage: 'active' | 'pending') =>
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params: { stage } })

export const goOneStageBack = () => void RegisterFlowService.backCurrentProcess()

/** Products like the plan that was to be bought or renewed, whether there is an application for it or none. */
export function openProductsOfStart() {
  const begun = lastBegun()
  openProductsLike((begun?.kind === 'renewal' ? begun : lastStart())?.request ?? {})
}

/** Leaves only once the application is cancelled; the user has been told why it isn't. */
export const cancelling = (leave: () => void) => async () => {
  const { data } = await RegisterFlowService.discardProposal()
  if (data?.success) leave()
}
