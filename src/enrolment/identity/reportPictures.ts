/*
 * Sends one tracking event with the current user's id and what the plan in the store yields at the
 * moment of the call.
 */
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

export function reportPictures() {
  const state = RootStore.getState()
  setCTCustomEvent(EventNameTrackEnum.AssetPicturesInserted, {
    [EventPropsTrackEnum.Identity]: currentUserId(),
    ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(state)),
  })
}
