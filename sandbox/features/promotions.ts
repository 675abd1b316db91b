/*
 * Serves promotion and product tags without asking for a user, and the signed-in user's own
 * buy-one-get-one gifts, an empty list if there are none.
 */
import { gifts, productTags, promotionTags } from '../data/promotions.ts'
import { ok, type Routes } from '../feature.ts'
import { requireUser } from '../sessions.ts'

const routes: Routes = {
  'GET /back-office/promotion-tag/search': () => ok({ promotionTag: promotionTags }),
  'GET /back-office/promotion-product/search': () => ok({ promotionProduct: productTags }),
  'GET /customer-promotion/buy-one-get-one': (request, state) =>
    ok({ buyOneGetOne: state.of(gifts)[requireUser(request).id] ?? [] }),
}

export default routes
