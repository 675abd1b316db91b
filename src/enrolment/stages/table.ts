/*
 * Sets up the stages of the application: createStages gets the form, the journey and title hooks,
 * the header and the submit call, and for plain stages a picture and a readiness check.
 */
import { policyHolderBannerImg } from '@/assets/image/register-flow'
import { getProductConfig } from '@/backend'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { getProductName, PlanService } from '@/plan'
import { createStages } from '@/stages'

import { EnrolmentHeader } from '../components/EnrolmentHeader'
import { RegisterFlowService } from '../journey/service'
import { mayContinue } from '../journey/stageCheck'
import { application, useJourney, useJourneyFields } from '../journey/state'

/**
 * The configured name of the product goes first; a missing config or an empty text falls back to
 * the name of the plan. It calls hooks, so it must run while a component renders.
 */
export function useTitles() {
  const { carrierPlanId, carrierProductId } = useJourney()
  const { htmlName } = getProductConfig(carrierProductId) ?? {}
  return {
    product:
      matchingText(htmlName) || getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId)),
    stage: getFlowFieldTitle(findBy(useJourneyFields(), 'id', 'screenTitle')),
  }
}

/** The stages of the application for a policy. */
export const { addStages, StageScreen } = createStages({
  form: application,
  useJourney,
  useTitles,
  Header: EnrolmentHeader,
  submit: RegisterFlowService.submitFormField,
  plain: { picture: policyHolderBannerImg, isReady: mayContinue },
})
