/*
 * Tells whether a policy can be renewed, starts and cancels renewals, and lists the policies that
 * take part in the lottery or are due for renewal. The state of a policy is worked out per request
 * from the user's journeys, the policy's own renewability field and renewalOf. Later steps of a
 * renewal go to the handlers of ordinary journeys; cancelling does too, unless the process id was
 * made from a policy number.
 */
import { journeysOf, renewalPremium, startJourney } from '../enrolment/journeys.ts'
import { stateOfChild } from '../enrolment/people.ts'
import type { Policy } from '../data/policies.ts'
import { lottery } from '../data/renewals.ts'
import type { User } from '../data/users.ts'
import { ok, refuse, type Routes, texts } from '../feature.ts'
import { carrierNumberOf, findPolicy, offerOf, policiesOf, renewalOf } from '../policies.ts'
import { requireUser } from '../sessions.ts'
import type { State } from '../state.ts'
import { cancel, move, submit } from './journeys.ts'

const isRenewable = (policy: Policy, state: State) => renewalOf(policy, state)?.status === 'RENEWABLE'

const renewableBy = {
  minor: 'INSURED_STILL_UNDER_EIGHTEEN',
  ofAge: 'INSURED_TURN_TO_EIGHTEEN',
  others: 'POLICY_HOLDER_ENABLE',
}

/**
 * Policy 1100001 gives "R1100001". The check hands this id out and the cancel route recognises it
 * by making it again, so both must use this function.
 */
const begunByAnother = ({ number }: Policy) => `R${number}`

/**
 * The first case that fits wins: a journey of this user, then a state set on the policy itself,
 * then what renewalOf finds. A policy without a renewal counts as NOT_ELIGIBLE.
 */
function renewabilityOf(policy: Policy, user: User, state: State) {
  const begun = journeysOf(user, state).find(({ refPolicyNumber }) => refPolicyNumber === policy.number)
  if (begun) return { status: 'IN_PROGRESS', processId: begun.processId }
  const status = renewalOf(policy, state)?.status ?? 'NOT_ELIGIBLE'
  if (policy.renewability) return { status: policy.renewability, processId: begunByAnother(policy) }
  // A child's state picks the first or second text of renewableBy; for policies without one,
  // "others" does.
  if (status === 'RENEWABLE') return { status: renewableBy[stateOfChild(policy, state) ?? 'others'] }
  return { status: status === 'POLICY_RENEWED' ? 'NOT_ALLOW_TO_RENEW' : status }
}

const describe = (policy: Policy) => {
  const { product } = offerOf(policy)
  return {
    carrierPolicyNumber: carrierNumberOf(policy),
    insurerId: product.insurer,
    productName: product.name[1],
  }
}

const lotteryCodeOf = ({ number }: Policy) => `${lottery.codePrefix}${number}`
/** Whoever cancels what was renewed takes no part. */
const takesPart = ({ renewedFrom, isCancelled }: Policy) => !!renewedFrom && !isCancelled

const routes: Routes = {
  'GET /renew/renewability-check/:policyNumber': (request, state) => {
    const user = requireUser(request)
    const policy = findPolicy(request.params.policyNumber, user, state)
    return ok({ isDiscount: !!offerOf(policy).product.discount, ...renewabilityOf(policy, user, state) })
  },

  'POST /renew/start': (request, state) => {
    const user = requireUser(request)
    const policy = findPolicy(texts(request, 'policyNumber').policyNumber, user, state)
    // Refused before startJourney, so that no journey is begun for a policy that cannot be
    // renewed.
    if (!isRenewable(policy, state)) throw refuse(405, 'NOT_ELIGIBLE_TO_RENEW(405021)')
    return ok(startJourney(user, request.body, state, policy))
  },

  'POST /renew/submit-form': submit,
  'POST /renew/move-stage': move,
  'POST /renew/cancel': (request, state) => {
    const begun = policiesOf(requireUser(request), state).find(
      (policy) => begunByAnother(policy) === request.body.processId,
    )
    // An id that fits none of the user's policies is taken for that of a real journey.
    if (!begun) return cancel(request, state)
    // Without the field, the next check falls through to what renewalOf finds.
    delete begun.renewability
    return ok()
  },

  'GET /user/renewal-campaign': (request, state) => {
    const policies = policiesOf(requireUser(request), state)
    // The two lists are filtered apart from each other, so a policy that passes both tests stands
    // in both.
    return ok({
      lotteryPolicies: policies.filter(takesPart).map((policy) => ({
        ...describe(policy),
        lotteryCode: lotteryCodeOf(policy),
        estimateDialingDate: lottery.drawnAt,
      })),
      renewablePolicies: policies
        .filter((policy) => isRenewable(policy, state))
        .map((policy) => ({
          ...describe(policy),
          insuredPeriodFrom: policy.from,
          insuredPeriodTo: policy.to,
          whatYouPay: renewalPremium(policy, state),
        })),
    })
  },

  'POST /email/send-lottery-code': (request, state) => {
    const user = requireUser(request)
    const { lotteryCode } = texts(request, 'lotteryCode')
    // The code must belong to a policy of this user that still takes part; that of a cancelled one
    // is refused like an unknown one. This comes before the look at the email address, so a wrong
    // code is told first.
    if (
      !policiesOf(user, state).some((policy) => takesPart(policy) && lotteryCodeOf(policy) === lotteryCode)
    ) {
      throw refuse(404, 'POLICY_NOT_EXISTED(404018)')
    }
    if (!user.emailVerified) throw refuse(400, 'EMAIL_NOT_VERIFIED(400032)')
    return ok()
  },
}

export default routes
