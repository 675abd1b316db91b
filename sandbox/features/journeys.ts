/*
 * Takes an application from its start through its stages to the payment check, and leaves the
 * rules of each stage to the enrolment functions. Handlers find the application for the signed-in
 * user and then act on it. The bill links the later steps: moving to another stage drops it,
 * cancelling is refused while it exists, and the payment check reads it.
 */
import { billOf, dropBill, toPaymentResult } from '../enrolment/bills.ts'
import type { SentField } from '../enrolment/form.ts'
import { findJourney, moveTo, removeJourney, startJourney, submitStage } from '../enrolment/journeys.ts'
import { hasTalked } from '../exchange.ts'
import { type Handler, ok, refuse, Refusal, type Request, type Routes, texts } from '../feature.ts'
import { offerOf } from '../policies.ts'
import { requireUser } from '../sessions.ts'

/**
 * Without a second argument the ID comes from the body; the GET routes pass it from their path or
 * query.
 */
const journeyOf = (request: Request, processId: unknown = request.body.processId) =>
  findJourney(processId, requireUser(request), request.state)

/**
 * The null test is needed because typeof null is "object" too. Only the ID is checked, not the
 * field's value.
 */
const isField = (entry: unknown): entry is SentField =>
  typeof entry === 'object' && entry !== null && 'id' in entry && typeof entry.id === 'string'

// Renewals take the same steps under addresses of their own.

export const submit: Handler = (request, state) => {
  const { fields } = request.body
  if (!Array.isArray(fields) || !fields.every(isField))
    throw new Refusal(400, 'Send the "fields" of the form.', [])
  return ok(submitStage(journeyOf(request), fields, requireUser(request), state))
}

export const move: Handler = (request, state) => {
  const journey = journeyOf(request)
  const moved = moveTo(journey, request.body.taskDefinitionKey, state)
  // Comes after moveTo, so a move that throws leaves the bill in place.
  dropBill(journey, state)
  return ok(moved)
}

export const cancel: Handler = (request, state) => {
  const journey = journeyOf(request)
  // An application with a bill has to be moved to another stage first, which drops the bill.
  if (billOf(journey.processId, state)) throw refuse(400, 'INVALID_PROPOSAL_CANCELLATION(400031)')
  removeJourney(journey, state)
  return ok()
}

const routes: Routes = {
  'POST /journey/start': (request, state) => {
    texts(request, 'planId', 'productId')
    return ok(startJourney(requireUser(request), request.body, state))
  },
  'POST /journey/submit-field': submit,
  'POST /journey/move-stage': move,
  'POST /journey/cancel': cancel,

  'POST /journey/issue-policy-check': (request, state) => {
    const user = requireUser(request)
    const bill = billOf(request.body.proposalId, state)
    // A missing bill has no userId to match, so it gets the same 404 as a bill of somebody else.
    if (bill?.userId !== user.id) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
    return ok(toPaymentResult(bill, user, state))
  },

  'GET /journey/call-check/:processId': (request, state) => {
    const { processId } = journeyOf(request, request.params.processId)
    return ok({ success: hasTalked(processId, state) })
  },

  'GET /journey/get-member-family-health': (request) => {
    const journey = journeyOf(request, request.query.processId)
    const { answers, members, price } = journey
    const totalPremium = price?.premium ?? 0
    // With a fullPremium of 1000 and a plan and premium of 900 each, the discount is 100 and the
    // premium before it 1000. Without a price all amounts are 0.
    const discountAmount = price ? price.fullPremium - price.plan : 0
    // Person 0 is added in front, as members holds only the further numbers: [1, 3] reads the
    // answers ending in _0, _1 and _3.
    return ok({
      members: [0, ...members].map((number) => ({
        insuredFullName: answers[`insuredFullName_${number}`],
        insuredMemberDob: answers[`insuredMemberDob_${number}`],
      })),
      premium: totalPremium + discountAmount,
      discountPercentage: Math.round((offerOf(journey).product.discount ?? 0) * 100),
      discountAmount,
      totalPremium,
    })
  },

  // Guests are asked for their needs, too.
  'POST /journey/save-explore-finance': () => ok(),
}

export default routes
