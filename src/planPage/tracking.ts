/*
 * Sends the events for a plan that is viewed, wishlisted or applied for. The first gets its plan
 * from the caller; the others read it from the store at the time of the call, and send nothing if
 * there is none.
 */
import { RootStore } from '@/core/state'
import type { JourneyStart } from '@/core/steps'
import { getEventsTrackByPlan, PlanSelectors, type CataloguePlan } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

export const trackViewed = (plan: CataloguePlan) =>
  setCTCustomEvent(EventNameTrackEnum.ProductViewed, { ...getEventsTrackByPlan(plan) })

const shownPlan = () => getEventsTrackByPlan(PlanSelectors.specificPlanSelector(RootStore.getState()))

export function trackWishlisted() {
  const plan = shownPlan()
  if (plan) setCTCustomEvent(EventNameTrackEnum.ProductWishlisted, plan)
}

/** Somebody wanted to buy the plan: with the application that began, or the reason why none did. */
export function trackApplied({ data, error }: JourneyStart) {
  const plan = shownPlan()
  // A start with neither data nor error goes unreported; with both, the error is what gets sent.
  if (!plan || (!data && !error)) return
  setCTCustomEvent(
    EventNameTrackEnum.ProductApplied,
    error
      ? { ...plan, [EventPropsTrackEnum.FailureReason]: error.error?.message ?? null }
      : { [EventPropsTrackEnum.AFProcessId]: data?.processId ?? '', ...plan },
  )
}
