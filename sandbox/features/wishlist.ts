/*
 * Keeps the wish list on the signed-in user. Adding and removing share one handler, which first
 * takes the named wish out of the list and then lets the route's update decide whether it comes
 * back.
 */
import type { User } from '../data/users.ts'
import { type Handler, ok, type Request, type Routes, texts } from '../feature.ts'
import { requireUser } from '../sessions.ts'

type Wishes = User['wishList']

/** Every change answers the whole list after it. */
const change =
  (update: (others: Wishes, wish: Wishes[number]) => Wishes): Handler =>
  (request: Request) => {
    const user = requireUser(request)
    const { planId, productId } = texts(request, 'planId', 'productId')
    // A wish is the same when both ids match. Adding one again therefore moves it to the end
    // without doubling it, and removing an unknown one changes nothing.
    const others = user.wishList.filter((wish) => wish.planId !== planId || wish.productId !== productId)
    user.wishList = update(others, { planId, productId })
    return ok({ wishList: user.wishList })
  }

const routes: Routes = {
  'GET /user/wish-list': (request) => ok({ wishList: requireUser(request).wishList }),
  'POST /user/wish-list': change((others, wish) => [...others, wish]),
  'DELETE /user/wish-list': change((others) => others),
}

export default routes
