/*
 * Gives a user's policies in groups by status, one by one or as cards, and takes requests to mail
 * the policy document. Records in the list and the single view carry their refund, while cards go
 * without it and show active policies that have begun, apart from shelves switched to
 * nonHealthProducts. Proposals come from the user's journeys and form a group of their own. The
 * one thing written here is the time of each policy's last mail, kept in the state.
 */
import { journeysOf, toProposalRecord } from '../enrolment/journeys.ts'
import { fromLocalTime, type Policy } from '../data/policies.ts'
import { ok, refuse, type Routes, texts, withAddresses } from '../feature.ts'
import { findPolicy, isActive, offerOf, policiesOf } from '../policies.ts'
import { toPolicyRecord } from '../policyRecord.ts'
import { refundOf, toRefundRecord } from '../refunds.ts'
import { requireUser } from '../sessions.ts'
import type { State } from '../state.ts'

const MAIL_WAIT = 60_000

/** When each policy was last sent to its holder, by its number. */
const mails: Record<string, number> = {}

/** A policy with what is paid back for it, if it was cancelled. */
function describe(policy: Policy, state: State) {
  const refund = refundOf(policy, state)
  return {
    ...toPolicyRecord(policy, state),
    refundData: refund && toRefundRecord(policy, refund, state),
  }
}

const routes: Routes = {
  'GET /user/policies': (request, state) => {
    const user = requireUser(request)
    const pending = journeysOf(user, state).map(toProposalRecord)
    const policies = policiesOf(user, state)
      .map((policy) => describe(policy, state))
      .toReversed()
    // Groups are cut from the list that is already described and reversed, so they keep its order.
    // A status that no group names would show under all and nowhere else.
    const withStatus = (wanted: string) => policies.filter(({ status }) => status === wanted)
    return ok({
      all: [...pending, ...policies],
      active: {
        activePolicy: withStatus('active'),
        dueDayComingPolicy: withStatus('due-day-coming'),
        overduePolicy: withStatus('overdue'),
      },
      expired: {
        expiredPolicy: withStatus('expired'),
        expiredRenewablePolicy: withStatus('expired-renewable'),
      },
      pending,
      cancelled: { cancelledPolicy: withStatus('cancelled') },
    })
  },

  'GET /user/policies/:number': (request, state) =>
    ok(
      withAddresses(describe(findPolicy(request.params.number, requireUser(request), state), state), request),
    ),

  'GET /user/card-policies': (request, state) =>
    ok(
      policiesOf(requireUser(request), state)
        .filter(
          (policy) =>
            isActive(policy, state) &&
            fromLocalTime(policy.from) <= state.now() &&
            !offerOf(policy).shelf.switches?.includes('nonHealthProducts'),
        )
        .map((policy) => toPolicyRecord(policy, state)),
    ),

  'POST /email/policy-document': (request, state) => {
    const user = requireUser(request)
    const { number } = findPolicy(texts(request, 'policyNumber').policyNumber, user, state)
    if (!user.emailVerified) throw refuse(400, 'EMAIL_NOT_VERIFIED(400032)')

    const sent = state.of(mails)
    // A policy never mailed counts from 0 and so passes. After a mail at 100,000, requests are
    // refused up to 159,999 and pass from 160,000.
    if (state.now() < (sent[number] ?? 0) + MAIL_WAIT)
      throw refuse(429, 'EMAIL_E_POLICY_TOO_MANY_REQUEST(429003)')
    // Written only once all checks have passed, so a refused request does not make the wait
    // longer.
    sent[number] = state.now()
    return ok()
  },
}

export default routes
