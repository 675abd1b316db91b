import { currentRouteName, resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import type { PlanReference } from '@/core/plans'
import { askUser } from '@/core/questions'
import { steps } from '@/core/steps'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'
import { resetToPolicy } from '@/policies'

import { insured } from './corrections'
import { planOf, RegisterFlowService } from './service'
import { stageScreen } from './stageScreen'
import { application, currentJourney, isToBePaid } from './state'

export const openProductsLike = ({ planId = '', productId = '', subCategoryId }: PlanReference) =>
  navigationToPlanDetail({
    subCategoryId: subCategoryId || getSubCategoryIdByProductId(planId, productId),
    isBrowsing: true,
  })

/** The products like that of the application. */
export const openProductList = () => openProductsLike(planOf(currentJourney()))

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

/** A start may be refused before there is any stage, and while another application is held. */
export const isStageShown = () =>
  currentRouteName() === stageScreen({ ...currentJourney(), popUpScreen: undefined })?.name

/** Beneficiaries and photos come with the identity, too, but only carry along whom and what they belong to. */
function asksForInsured() {
  const { applicationStage, previousStage } = currentJourney()
  if (applicationStage !== 'IDENTITY') return applicationStage === 'REGISTRATION'
  const isAsked = (id: string) => !application.state(id).isHidden
  return !previousStage || insured.some((kind) => application.ids(kind).some(isAsked))
}

/** To the stage that asks who or what is insured, from whichever comes after it; answers whether it is there. */
export async function openAskingStage(): Promise<boolean> {
  if (asksForInsured()) return true
  const { data } = await RegisterFlowService.backCurrentProcess()
  return !!data && openAskingStage()
}

/** The application, or the claim, stays with the backend, to be gone on with later, unless `text` says otherwise. */
export async function leaveJourney(text?: string) {
  if (await askUser('EnrolmentCancelConfirmationModal', { text })) resetToHome()
}
