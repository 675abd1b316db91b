/*
 * Collects what events say of a purchase and builds steps that send them. Plan and holder are read
 * when the step runs, not when the table of stages is built, so the event tells of the current
 * application.
 */
import { getInsuranceHolder } from '@/core/journeyFields'
import { RootStore } from '@/core/state'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import type { Step } from '@/stages'
import { EventPropsTrackEnum as Property, setCTCustomEvent } from '@/tracking'

import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

/** What events tell of the purchase. */
export const aboutPurchase = () => ({
  ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(RootStore.getState())),
  [Property.InsuranceHolder]: getInsuranceHolder(application.list()),
})

/** Tells that somebody goes on from a stage. */
export const reports =
  (name: Parameters<typeof setCTCustomEvent>[0]): Step<JourneyInfo> =>
  () => {
    setCTCustomEvent(name, aboutPurchase())
    // Telling never holds the user back.
    return true
  }
