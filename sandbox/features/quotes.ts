/*
 * Answers the gateway's routes: lists of plans with prices, one plan, a comparison, and documents
 * as PDF. Each handler calls requireGateway before anything else. The three that price plans merge
 * query and body into one set of answers, so showPlan can serve both GET and POST, and they word
 * the result in the language of LangId. Lists and comparisons use today's prices, while a single
 * plan may be priced for the day its cover begins.
 */
import { findOffer, offers } from '../data/catalogue/plans.ts'
import { journeys } from '../data/journeys.ts'
import { productPaper } from '../data/papers.ts'
import { dayOf } from '../enrolment/price.ts'
import { type Handler, plain, refuse, type Request, type Routes } from '../feature.ts'
import { compare } from '../gateway/comparison.ts'
import { toGroups } from '../gateway/lists.ts'
import { describe } from '../gateway/planDetail.ts'
import { quote, quoteAll } from '../gateway/quotes.ts'
import { speakIn } from '../gateway/speak.ts'
import { writeDocument } from '../paper.ts'
import { beginOf } from '../policies.ts'
import { requireGateway } from '../sessions.ts'
import type { State } from '../state.ts'

/**
 * The body is spread last, so it wins where both give the same key.
 */
const answersOf = ({ query, body }: Request): Record<string, unknown> => ({ ...query, ...body })

/**
 * The day whose prices count. Insurers know who is renewing a policy with them or has chosen a day, and ask what it
 * costs when the cover begins.
 */
function pricedAt({ CarrierPlanId, DOB }: Record<string, unknown>, state: State) {
  // The request brings no user, so a journey is recognised by its plan and, if DOB is given, by
  // the insured's day of birth. Only a renewal or a journey with a chosen day counts, and the
  // first match decides; with no match the price is that of the present moment.
  const awaited = state
    .of(journeys)
    .find(
      ({ refPolicyNumber, planId, answers }) =>
        (refPolicyNumber || answers.effectiveDate) &&
        planId === CarrierPlanId &&
        (!DOB || DOB === dayOf(answers.insuredDateOfBirth)),
    )
  return awaited ? beginOf(awaited, state) : state.now()
}

const listPlans: Handler = (request, state) => {
  requireGateway(request)
  const answers = answersOf(request)
  return plain(toGroups(quoteAll(answers, state.now()), speakIn(answers.LangId)))
}

/** One plan in a list; the list is empty when there is no such plan, or not for this customer. */
const showPlan: Handler = (request, state) => {
  requireGateway(request)
  const answers = answersOf(request)
  const offer = findOffer(String(answers.CarrierPlanId), String(answers.CarrierProductId))
  const quoted = offer && quote(offer, answers, pricedAt(answers, state))
  return plain(quoted ? [describe({ offer, quote: quoted }, answers, speakIn(answers.LangId))] : [])
}

const comparePlans: Handler = (request, state) => {
  requireGateway(request)
  const answers = answersOf(request)
  // Anything but an array counts as no plans, and the ids are made strings for findOffer.
  const planIds = Array.isArray(answers.ProductCodeList) ? answers.ProductCodeList.map(String) : []
  // A plan that is not found, or has no quote for these answers, is left out. The rest keep the
  // order asked for, so of three ids compare may get two plans.
  const plans = planIds.flatMap((planId) => {
    const offer = findOffer(planId)
    const quoted = offer && quote(offer, answers, state.now())
    return quoted ? [{ offer, quote: quoted }] : []
  })
  return plain(compare(plans, speakIn(answers.LangId)))
}

const sendDocument: Handler = async (request) => {
  requireGateway(request)
  // The id has three parts with tildes between them: P1~terms~en asks for the paper "terms" of
  // product P1 in "en". A missing name or language becomes an empty string.
  const [productId, name = '', language = ''] = (request.query.DocumentId ?? '').split('~')
  // Plans can share a product, and the first offer of the product is used to find its paper.
  const offer = offers.find(({ plan }) => plan.productId === productId)
  const paper = offer && productPaper(offer, name, language)
  if (!paper) throw refuse(404, 'DOCUMENT_NOT_FOUND(404004)')
  return plain(await writeDocument(paper), { 'content-type': 'application/pdf' })
}

const gateway = '/dirizive/1.0/v1'

const routes: Routes = {
  [`POST ${gateway}/loadProductList`]: listPlans,
  [`POST ${gateway}/loadAgeBasedProductList`]: listPlans,
  [`POST ${gateway}/loadTravelProductsList`]: listPlans,
  [`POST ${gateway}/loadUVLProductList`]: listPlans,
  [`POST ${gateway}/loadGroupProductList`]: listPlans,

  [`GET ${gateway}/loadProductPlan`]: showPlan,
  [`GET ${gateway}/loadProductPlanDocument`]: showPlan,
  [`GET ${gateway}/loadGroupProductPlanDocument`]: showPlan,
  [`POST ${gateway}/loadUVLProductPlanDocument`]: showPlan,
  [`POST ${gateway}/loadTravelProductPlanDocument`]: showPlan,

  [`POST ${gateway}/compareProduct`]: comparePlans,
  [`GET ${gateway}/downloadDocument`]: sendDocument,
}

export default routes
