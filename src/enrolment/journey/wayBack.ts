import { resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { askUser } from '@/core/questions'
import { steps } from '@/core/steps'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'
import { resetToPolicy } from '@/policies'

import { planOf, RegisterFlowService } from './service'
import { currentJourney, isToBePaid } from './state'

/** The products like that of the application; while there is none, like the given plan. */
export function openProductList({ planId = '', productId = '' }: PlanReference = planOf(currentJourney())) {
  const subCategoryId =
    currentJourney().carrierProductSubCategory || getSubCategoryIdByProductId(planId, productId)
  navigationToPlanDetail({ subCategoryId, isBrowsing: true })
}

/** From the first stage to where the application began, from the others to the stage before. */
export async function goBackFromStage() {
  const { stageNo, isRenewJourney, previousStage, refPolicyNumber } = currentJourney()
  const isStartOfRenewal = isRenewJourney && !previousStage
  if (stageNo === 1) {
    if (isStartOfRenewal && refPolicyNumber) resetToPolicy(refPolicyNumber)
    else openProductList()
  } else if (stageNo === 2 && isStartOfRenewal) {
    resetNavigation(ScreenEnum.WarningRenewScanNid)
  } else if (!(await isPaid())) await RegisterFlowService.backCurrentProcess()
}

/** A user who goes back gives up a bill, for which the money may be there. */
async function isPaid() {
  const journey = currentJourney()
  return isToBePaid(journey) && steps.showIfPaid(journey.processId)
}

/** The application, or the claim, stays with the backend, to be gone on with later. */
export async function leaveJourney() {
  if (await askUser('EnrolmentCancelConfirmationModal')) resetToHome()
}
