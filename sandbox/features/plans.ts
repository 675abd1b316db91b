/*
 * Lists plans and sub-categories, finds a single plan, and searches the plans while remembering
 * what each signed-in user looked for. The plans, the sub-categories and the words to search are
 * worked out once, when the module loads; only the histories change with requests. A search first
 * moves its keyword to the end of the user's history and then matches it, and the delete route
 * takes a keyword out of that same history.
 */
import type { SubCategory } from '../../src/plan/types.ts'
import { findOffer, offers, placeOf, shelves } from '../data/catalogue/plans.ts'
import { ok, refuse, type Request, type Routes } from '../feature.ts'
import { requireUser } from '../sessions.ts'
import { withoutAccents } from '../text.ts'

const plans = offers.map(({ plan }) => plan)

// Each sub-category stands for one of its products, by which it can be left out.
const shownSubCategories = shelves.map(({ subCategoryId, products: [first] }): SubCategory => ({
  ...placeOf(subCategoryId),
  productId: first?.id,
  insurerKey: first?.insurer,
}))

/** People type without accents, and the app searches so. */
const toWords = (text: string) =>
  withoutAccents(text)
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)

const searched = plans.map((plan) => ({
  plan,
  words: toWords(
    [
      plan.productNameEn,
      plan.productNameVi,
      plan.planNameEn,
      plan.planNameVi,
      plan.subCategoryNameEn,
      plan.subCategoryNameVi,
      plan.categoryNameEn,
      plan.categoryNameVi,
      plan.insurerKey,
    ].join(' '),
  ),
}))

function search(text: string) {
  const wanted = toWords(text)
  // A text without letters or digits has no words. Without this check, every would be true for an
  // empty list and all plans would match.
  if (wanted.length === 0) return []
  // Each wanted word must begin some word of the plan, in any order: "pla hea" finds "Health
  // Plan", but "ealth" does not.
  return searched
    .filter(({ words }) => wanted.every((part) => words.some((word) => word.startsWith(part))))
    .map(({ plan }) => plan)
}

/** What each user searched for, the last at the end. */
const histories: Record<string, string[]> = {}

/** The keywords of whoever asks; a guest has none here. */
function historyOf(request: Request) {
  if (!request.headers.authorization) return undefined
  const { id } = requireUser(request)
  // The new list is stored as well as returned, so what callers push or splice stays in the user's
  // history.
  return (request.state.of(histories)[id] ??= [])
}

function forget(history: string[], keyword: string) {
  const place = history.indexOf(keyword)
  if (place >= 0) history.splice(place, 1)
  return place >= 0
}

const routes: Routes = {
  'GET /master/products/plan-level-flatten': () => ok(plans),
  'GET /master/products/sub-cat-level-flatten': () => ok(shownSubCategories),

  'GET /master/products/plan/:productId/:planId': ({ params }) => {
    const offer = findOffer(params.planId ?? '', params.productId)
    if (!offer) throw refuse(404, 'PRODUCT_NOT_FOUND(404007)')
    return ok(offer.plan)
  },

  'GET /master/products/search': (request) => {
    const keyword = (request.query.query ?? '').trim()
    const history = historyOf(request)
    if (history && keyword) {
      // Taking the keyword out first keeps it in the list once, at its latest place: a, b and then
      // a again leaves b, a.
      forget(history, keyword)
      history.push(keyword)
    }
    return ok(search(keyword))
  },
  'DELETE /master/products/search': (request) =>
    ok(forget(historyOf(request) ?? [], request.query.keyword ?? '')),
  'GET /master/products/search-history': (request) => ok({ keywords: historyOf(request) ?? [] }),
}

export default routes
