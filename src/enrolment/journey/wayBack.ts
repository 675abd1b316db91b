import {
  MenuTabEnum,
  navigateToPolicyDetail,
  resetAndNavigateAllPolicy,
  resetNavigation,
  ScreenEnum,
} from '@/core/navigation'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'
import { PolicySelectors } from '@/policies'

import { RegisterFlowService } from './service'
import { currentJourney } from './state'

/** What is entered for a family is lost on the way back. */
const STAGE_THAT_LOSES_ANSWERS = 'FHE_IdentityVerification'

function openPolicy(policyNumber: string) {
  const policies = PolicySelectors.policyDataSelector(RootStore.getState())
  const policy = policies?.all?.find((one) => one.policyNumber === policyNumber)
  if (policy) navigateToPolicyDetail({ policy })
  else resetAndNavigateAllPolicy()
}

/** The products like that of the application. */
export function openProductList() {
  const { carrierPlanId = '', carrierProductId = '', carrierProductSubCategory } = currentJourney()
  const subCategoryId =
    carrierProductSubCategory || getSubCategoryIdByProductId(carrierPlanId, carrierProductId)
  navigationToPlanDetail({ subCategoryId, isBrowsing: true })
}

/** From the first stage to where the application began, from the others to the stage before. */
export async function goBackFromStage() {
  const { stageNo, isRenewJourney, previousStage, refPolicyNumber, currentStage } = currentJourney()
  const isStartOfRenewal = isRenewJourney && !previousStage
  if (stageNo === 1) {
    if (isStartOfRenewal && refPolicyNumber) openPolicy(refPolicyNumber)
    else openProductList()
  } else if (stageNo === 2 && isStartOfRenewal) {
    resetNavigation(ScreenEnum.WarningRenewScanNid)
  } else if (
    currentStage !== STAGE_THAT_LOSES_ANSWERS ||
    (await askUser('EnrolmentGoBackConfirmationModal'))
  ) {
    await RegisterFlowService.backCurrentProcess()
  }
}

/** The application stays with the backend, to be gone on with later. */
export async function leaveJourney() {
  if (await askUser('EnrolmentCancelConfirmationModal'))
    resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Home })
}
