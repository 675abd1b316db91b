/*
 * Sends the tracking event for a finished purchase. The payment's result brings only policy
 * numbers and an amount, so the policies are loaded first and the bought one is looked up among
 * them. What the application holds is read before that wait, what the store holds after it. Where
 * no policy matches, nothing is sent.
 */
import { getInsuranceHolder } from '@/core/journeyFields'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { getPolicyDuration } from '@/core/timestamps'
import { application } from '@/enrolment'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { PolicySelectors } from '@/policies'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import type { PaymentResult } from './records'

/** Tells of a purchase, once its policy is among the user's. */
export async function reportCheckout({ policyNumber, paidAmount = 0 }: PaymentResult) {
  // Read at once: the next application may begin meanwhile.
  const fields = application.list()
  // One payment can bring several numbers: "A, B" becomes ["A", "B"], and the first policy that
  // has either is told of. Without a number this stays undefined and no policy matches.
  const numbers = policyNumber?.split(',').map((number) => number.trim())
  const codes = application.get('promotionCodelist')
  await steps.getAllPolicy()
  // Taken after the wait, as an earlier snapshot would lack the new policy.
  const state = RootStore.getState()
  const policies = PolicySelectors.policyDataSelector(state)?.all
  const policy = policies?.find(({ carrierPolicyNumber }) => numbers?.includes(String(carrierPolicyNumber)))
  if (!policy) return
  const members = policy.insuredMembers
  setCTCustomEvent(EventNameTrackEnum.CheckoutComplete, {
    ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(state)),
    'Insurance holder': getInsuranceHolder(fields),
    'Promotion Codes Applied': typeof codes === 'string' && codes ? codes.split(',') : undefined,
    [EventPropsTrackEnum.CheckoutStatus]: 'Success',
    'Total Premium Payable': null,
    'Total Insured Persons': Array.isArray(members) ? members.length : undefined,
    'Total Premium Paid': paidAmount,
    'Expiration date': policy.insuredPeriodTo,
    'Policy duration': getPolicyDuration(policy.insuredPeriodFrom as string | undefined),
    Discount: Number.parseInt(String(policy.sumInsured), 10) - paidAmount,
  })
}
