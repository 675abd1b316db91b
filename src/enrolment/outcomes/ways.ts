import { lastBegun } from '@/core/begun'
import { globalGoBack, MenuTabEnum, resetNavigation, ScreenEnum } from '@/core/navigation'
import { navigationToPlanDetail, subCategoryOf } from '@/plan'
import { changeAnswers } from '@/prequote'

import { RegisterFlowService } from '../journey/service'
import { lastStart } from '../journey/state'
import { isStageShown, openAskingStage, openProductsLike } from '../journey/wayBack'

// The ways on from a page that ends or interrupts an application.

export const openPolicies = (stage: 'active' | 'pending') =>
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Policy, params: { stage } })

export const goOneStageBack = () => void RegisterFlowService.backCurrentProcess()

/** What was refused is corrected where it is asked for. */
export async function editAnswers() {
  globalGoBack()
  if (isStageShown()) await openAskingStage()
}

/** The plan that was to be bought or renewed, whether there is an application for it or none. */
function startedPlan() {
  const begun = lastBegun()
  return (begun?.kind === 'renewal' ? begun : lastStart())?.request ?? {}
}

export const openProductsOfStart = () => openProductsLike(startedPlan())

/** Before there is an application, its trip is the one that was told for the prices. */
export async function changeTripOfStart() {
  const subCategoryId = subCategoryOf(startedPlan())
  if (await changeAnswers('trip', { subCategoryId })) navigationToPlanDetail({ subCategoryId })
}

/** Leaves only once the application is cancelled; the user has been told why it isn't. */
export const cancelling = (leave: () => void) => async () => {
  const { data } = await RegisterFlowService.discardProposal()
  if (data?.success) leave()
}
