import { RootStore } from '@/core/state'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, setCTCustomEvent } from '@/tracking'

const planEvents = () => {
  const plan = PlanSelectors.specificPlanSelector(RootStore.getState())
  return plan && getEventsTrackByPlan(plan)
}

export function reportCard() {
  const plan = planEvents()
  if (plan) setCTCustomEvent(EventNameTrackEnum.PayooPaymentOptionSelected, plan)
}

export const reportBill = (billId: string, method: string) =>
  setCTCustomEvent(EventNameTrackEnum.PaymentOptionSelected, {
    ...planEvents(),
    payment_id: billId,
    method_used: method,
  })
