/*
 * Records the request in tracking, then asks two questions in turn and rings the hotline only
 * after a yes to both.
 */
import { callHotline } from '@/core/links'
import { askUser } from '@/core/questions'
import { getPolicyDuration } from '@/core/timestamps'
import { EventNameTrackEnum, EventPropsTrackEnum as Props, setCTCustomEvent } from '@/tracking'

import { eventOf } from './actions'
import type { PolicyRecord } from './records'

/** Only the hotline can cancel a policy: nothing is sent. */
export async function cancelPolicy(policy: PolicyRecord) {
  // Runs before the first question, so it is recorded even for somebody who then backs out.
  setCTCustomEvent(EventNameTrackEnum.PolicyCancelled, {
    ...eventOf(policy),
    [Props.TotalPremiumPaid]: policy.sumInsured,
    [Props.ExpirationDate]: policy.insuredPeriodTo,
    [Props.PolicyDuration]: getPolicyDuration(policy.insuredPeriodFrom),
    [Props.ClaimsRequested]: null,
  })
  if (!(await askUser('PopupWarningCancellationPolicy'))) return
  if (await askUser('PopupConfirmationCancellationPolicy')) await callHotline()
}
