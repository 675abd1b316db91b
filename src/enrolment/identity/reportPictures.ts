import { AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

export function reportPictures() {
  const state = RootStore.getState()
  setCTCustomEvent(EventNameTrackEnum.AssetPicturesInserted, {
    [EventPropsTrackEnum.Identity]: AuthenticationSelectors.userIdSelector(state),
    ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(state)),
  })
}
