/*
 * Checks the codes that are entered during an application: one-time codes for a phone, referral
 * and agent codes, supervisor codes and promotion codes. Each route needs a signed-in user, and
 * those about an application look it up for that user.
 */
import { phoneOf, userByPhone } from '../accounts.ts'
import { TRIES, sendCode, tryCode } from '../codes.ts'
import { agents, supervisors } from '../data/agents.ts'
import { tryPromoCode } from '../enrolment/discounts.ts'
import { findJourney, journeysOf } from '../enrolment/journeys.ts'
import { ok, Refusal, refuse, type Routes, texts } from '../feature.ts'
import { offerOf } from '../policies.ts'
import { referrerByCode } from '../referrals.ts'
import { requireUser } from '../sessions.ts'

const REFERRAL_CODE = /^TAV\d{9}$/
const REFERRAL_RULE = 'REFERRAL_RULE_VIOLATION(400053)'

const routes: Routes = {
  'POST /journey/generate-otp': (request, state) => {
    const user = requireUser(request)
    const mobileNumber = phoneOf(request)
    const holder = userByPhone(mobileNumber, state)
    // The user's own number passes. Somebody else's is refused before a code is sent to it.
    if (holder && holder !== user) throw refuse(409, 'PHONE_EXISTED(409007)')
    sendCode(mobileNumber, state)
    return ok({ success: true, remainingCounter: TRIES })
  },

  'POST /journey/validate-otp': (request, state) => {
    requireUser(request)
    // Takes the same TRIES that generate-otp reports as remaining, so the two have to change
    // together.
    return ok(tryCode(phoneOf(request), texts(request, 'otpCode').otpCode, state, TRIES))
  },

  'POST /journey/agent-check': (request, state) => {
    const user = requireUser(request)
    const { agentCode } = texts(request, 'agentCode')
    const journey = findJourney(request.body.proposalNo, user, state)
    // TAV and nine digits, such as TAV123456789, is handled as a friend's referral code and
    // doesn't reach the agents table; anything else is looked up there.
    if (REFERRAL_CODE.test(agentCode)) {
      const friend = referrerByCode(agentCode, state)
      if (!friend || friend === user) throw refuse(400, REFERRAL_RULE)
      // A friend's code serves only one of the user's applications. The current one is left out of
      // the search, so checking its code again isn't refused.
      const other = journeysOf(user, state).find(
        (one) => one !== journey && one.answers.agentCode === agentCode,
      )
      if (other) {
        const message = `The code is used already {codeAppliedForProcessId=${other.processId}}`
        throw new Refusal(400, message, [{ reason: REFERRAL_RULE, message }])
      }
      return ok({ status: 'VALID', agentName: friend.name, allowRemoveAgent: true })
    }
    const agent = agents[agentCode]
    // Unfit agent codes are normal answers with a status, not errors. The first match decides, and
    // an agent without productIds fits any product.
    if (!agent) return ok({ status: 'INVALID', allowRemoveAgent: true })
    if (agent.isDisabled) return ok({ status: 'DISABLED', allowRemoveAgent: true })
    if (agent.productIds && !agent.productIds.includes(offerOf(journey).product.id)) {
      return ok({ status: 'AGENT_NOT_VALID_FOR_PRODUCT', allowRemoveAgent: true })
    }
    return ok({
      status: 'VALID',
      agentName: agent.name,
      allowRemoveAgent: !agent.isFixed,
      isRenderCompliancePopup: !agent.isTrusted,
    })
  },

  'POST /journey/supervisor-check': (request) => {
    requireUser(request)
    const { supCode } = texts(request, 'supCode')
    const supName = supervisors[supCode]
    if (!supName) throw refuse(404, 'AGENT_NOT_EXIST(404020)')
    return ok({ supName, supCode })
  },

  'POST /journey/promotion/validate-codes': (request, state) => {
    const { proposalNo, codes } = request.body
    const journey = findJourney(proposalNo, requireUser(request), state)
    // Anything but an array counts as no codes.
    const tried = Array.isArray(codes) ? codes.map((code) => tryPromoCode(String(code), journey)) : []
    return ok({ promotions: tried })
  },
}

export default routes
