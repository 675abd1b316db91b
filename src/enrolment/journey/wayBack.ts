import { resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { askUser } from '@/core/questions'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'
import { resetToPolicy } from '@/policies'

import { planOf, RegisterFlowService } from './service'
import { currentJourney } from './state'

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
  } else await RegisterFlowService.backCurrentProcess()
}

/** The application stays with the backend, to be gone on with later. */
export async function leaveJourney() {
  if (await askUser('EnrolmentCancelConfirmationModal')) resetToHome()
}
