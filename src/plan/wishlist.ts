import { answerOf, http, UserEndPointEnum, type Answer, type HttpResult } from '@/backend'
import { AuthenticationSelectors, onSignIn } from '@/core/session'
import { RootStore } from '@/core/state'
import { createTurns } from '@/core/turns'

import { writePlanState } from './state'
import type { BackendData, PlanKey } from './types'

type WishlistAnswer = Answer<BackendData['/user/wish-list']>

const takeTurn = createTurns()
const userId = () => AuthenticationSelectors.userIdSelector(RootStore.getState())

/** Whatever was asked, the backend answers the whole list after it. */
async function keepAnswer(request: Promise<HttpResult<WishlistAnswer>>) {
  const isNewest = takeTurn()
  const asker = userId()
  const answer = answerOf(await request)
  const wishes = answer.data?.wishList
  // An answer that comes after a sign-out belongs to nobody.
  if (wishes && userId() === asker && isNewest()) writePlanState({ wishlistIds: wishes })
  return answer
}

const path = UserEndPointEnum.Wishlist

export const wishlist = {
  getWishlist: () => keepAnswer(http.user.get(path)),
  addWishlist: ({ planId, productId }: PlanKey) => keepAnswer(http.user.post(path, { planId, productId })),
  deleteWishlist: ({ planId, productId }: PlanKey) =>
    keepAnswer(http.user.delete(path, { data: { planId, productId } })),
}

onSignIn(() => {
  wishlist.getWishlist().catch(() => {})
})
