import { ok, refuse, type Routes, texts } from '../feature.ts'
import { findPolicy, isActive, offerOf, policiesOf, toPolicyRecord } from '../policies.ts'
import { requireUser } from '../sessions.ts'

const MAIL_WAIT = 60_000

/** When each policy was last sent to its holder, by its number. */
const mails: Record<string, number> = {}

const routes: Routes = {
  'GET /user/policies': (request, state) => {
    const policies = policiesOf(requireUser(request), state)
      .map((policy) => toPolicyRecord(policy, state))
      .toReversed()
    const withStatus = (wanted: string) => policies.filter(({ status }) => status === wanted)
    return ok({
      all: policies,
      active: { activePolicy: withStatus('active'), dueDayComingPolicy: [], overduePolicy: [] },
      expired: {
        expiredPolicy: withStatus('expired'),
        expiredRenewablePolicy: withStatus('expired-renewable'),
      },
      pending: [],
      cancelled: { cancelledPolicy: withStatus('cancelled') },
    })
  },

  'GET /user/policies/:number': (request, state) =>
    ok(toPolicyRecord(findPolicy(request.params.number, requireUser(request), state), state)),

  'GET /user/card-policies': (request, state) =>
    ok(
      policiesOf(requireUser(request), state)
        .filter(
          (policy) =>
            isActive(policy, state) && !offerOf(policy).shelf.switches?.includes('nonHealthProducts'),
        )
        .map((policy) => toPolicyRecord(policy, state)),
    ),

  'POST /email/policy-document': (request, state) => {
    const user = requireUser(request)
    const { number } = findPolicy(texts(request, 'policyNumber').policyNumber, user, state)
    if (!user.emailVerified) throw refuse(400, 'EMAIL_NOT_VERIFIED(400032)')

    const sent = state.of(mails)
    if (state.now() < (sent[number] ?? 0) + MAIL_WAIT)
      throw refuse(429, 'EMAIL_E_POLICY_TOO_MANY_REQUEST(429003)')
    sent[number] = state.now()
    return ok()
  },
}

export default routes
