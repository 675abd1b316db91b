/*
 * Reports to tracking which way of paying was chosen. Both reports take the user and the plan from
 * aboutPayment, which reads the store anew at each call.
 */
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum as Property, setCTCustomEvent } from '@/tracking'

/** Who pays, and for what. */
function aboutPayment() {
  const state = RootStore.getState()
  const plan = PlanSelectors.specificPlanSelector(state)
  const userId = currentUserId()
  // Spreading a missing id or plan adds nothing, so those properties are left out, not sent empty.
  return {
    plan,
    about: { ...(userId && { [Property.Identity]: userId }), ...(plan && getEventsTrackByPlan(plan)) },
  }
}

export function reportCard() {
  const { plan, about } = aboutPayment()
  if (plan) setCTCustomEvent(EventNameTrackEnum.PayooPaymentOptionSelected, about)
}

/**
 * Unlike reportCard, this reports even when no plan is known.
 */
export const reportBill = (billId: string, method: string) =>
  setCTCustomEvent(EventNameTrackEnum.PaymentOptionSelected, {
    ...aboutPayment().about,
    payment_id: billId,
    method_used: method,
  })
