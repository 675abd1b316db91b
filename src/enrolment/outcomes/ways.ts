import { MenuTabEnum, resetNavigation, ScreenEnum } from '@/core/navigation'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'
import { stepEnded } from '@/stages'

import { RegisterFlowService } from '../journey/service'
import { currentJourney, lastStart } from '../journey/state'
import { openProductList } from '../journey/wayBack'

// The ways on from a page that ends or interrupts an application.

export const openPolicies = (stage: 'active' | 'pending') =>
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params: { stage } })

export const goOneStageBack = () => void RegisterFlowService.backCurrentProcess()

/** Products like the plan whose start was refused, unless an application for another one is open. */
export const openProductsOfStart = () => openProductList(lastStart()?.request)

/** The open application, if there is one, is for something else. */
export function openProductsOfRefusedStart() {
  const { planId = '', productId = '', subCategoryId } = lastStart()?.request ?? {}
  navigationToPlanDetail({
    subCategoryId: subCategoryId || getSubCategoryIdByProductId(planId, productId),
    isBrowsing: true,
  })
}

/** Leaves only once the application is cancelled; the user has been told why it isn't. */
export const cancelling = (leave: () => void) => async () => {
  const { data } = await RegisterFlowService.discardProposal()
  if (data?.success) leave()
}

interface RefusedRequest {
  /** The address that was refused. */
  urlRequest?: string
  /** The application that the refusal names. */
  processId?: string
}

/** Cancels the application that was refused, and never another one that is open beside it. */
export async function cancelRefused({ urlRequest = '', processId }: RefusedRequest) {
  const wasSubmitted = urlRequest.includes('/submit-')
  const refused = processId ?? (wasSubmitted ? currentJourney().processId : undefined)
  const isRenewJourney = urlRequest.includes('/renew/')
  if (!refused) return
  await stepEnded()
  await RegisterFlowService.discardProposal({ processId: refused, isRenewJourney })
}
