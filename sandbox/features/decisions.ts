/*
 * Plays the insurer for a tester: one route decides a submitted claim, the other cancels a policy
 * and records what is paid back. Both change the shared records first and send the message last.
 */
import { tellOfClaim } from '../claims/news.ts'
import { DECISION_TIME } from '../claims/record.ts'
import { claims } from '../data/claims/claims.ts'
import { journeys } from '../data/journeys.ts'
import { policies } from '../data/policies.ts'
import { reasons, type Refund, refunds, restOf } from '../data/refunds.ts'
import { removeJourney } from '../enrolment/journeys.ts'
import { ok, refuse, Refusal, type Routes, texts } from '../feature.ts'
import { tellOfRefund } from '../refunds.ts'

/** What insurers decide. */
const routes: Routes = {
  // The last document that came isn't enough, or none would be; or the insurer pays an amount at once.
  'POST /sandbox/claims': (request, state) => {
    const { processId } = texts(request, 'processId')
    const { objection, amount } = request.body
    const approvedAmount = Number(amount)
    // A missing amount becomes NaN, and NaN > 0 is false, so a body with neither an objection nor
    // a positive amount ends here.
    if (objection !== 'WAITING_DOCUMENT' && objection !== 'REJECTED' && !(approvedAmount > 0))
      throw new Refusal(400, 'Give an "objection", WAITING_DOCUMENT or REJECTED, or the "amount" to pay.', [])
    const claim = state.of(claims).find((each) => each.processId === processId && each.stage === 'COMPLETED')
    if (!claim) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
    // An objection wins over an amount sent with it. For a payment, completedAt is set back by the
    // whole decision time, so nobody has to wait for it to pass.
    if (objection === 'WAITING_DOCUMENT' || objection === 'REJECTED') claim.objection = objection
    else
      Object.assign(claim, { objection: undefined, approvedAmount, completedAt: state.now() - DECISION_TIME })
    // Without documents this is undefined, and the loop below marks nothing.
    const asked = Object.values(claim.documents).at(-1)
    if (objection === 'WAITING_DOCUMENT') for (const file of asked ?? []) file.isUpdateNeeded = true
    tellOfClaim(claim, state)
    return ok()
  },

  // As the hotline does for whoever calls; the time that is left is paid back.
  'POST /sandbox/cancellations': (request, state) => {
    // The control page sends 1100001 as a number while policies hold text, so it is converted
    // before the comparison.
    const policyNumber = String(request.body.policyNumber)
    const policy = state.of(policies).find(({ number }) => number === policyNumber)
    // A cancelled policy counts as missing, which keeps a second call from adding a second refund.
    if (!policy || policy.isCancelled) throw refuse(404, 'POLICY_NOT_EXISTED(404018)')
    policy.isCancelled = true
    // Its renewal could never be finished.
    const renewals = state.of(journeys).filter(({ refPolicyNumber }) => refPolicyNumber === policyNumber)
    // The filter made a list of its own, so removing journeys from the state doesn't disturb this
    // loop.
    for (const renewal of renewals) removeJourney(renewal, state)
    const refund: Refund = {
      policyNumber,
      amount: restOf(policy, state.now()),
      reason: reasons.unneeded,
      channel: 'Orvanta',
      cancelledAt: state.now(),
    }
    state.of(refunds).push(refund)
    tellOfRefund(refund, state)
    return ok()
  },
}

export default routes
