/*
 * Reads and changes the user's wishlist on the backend and keeps the plan state in step. Every
 * request runs through one helper that shares a single turn counter, so the list asked for last is
 * the one that stays.
 */
import { answerOf, http, UserEndPointEnum, type Answer, type HttpResult } from '@/backend'
import { onSignIn } from '@/core/session'
import { createTurns } from '@/core/turns'

import { writePlanState } from './state'
import type { BackendData, PlanKey } from './types'

type WishlistAnswer = Answer<BackendData['/user/wish-list']>

const takeTurn = createTurns()

/** Whatever was asked, the backend answers the whole list after it. */
async function keepAnswer(request: Promise<HttpResult<WishlistAnswer>>) {
  // Taken before the wait, so that turns follow the order of asking, not of answering.
  const isNewest = takeTurn()
  const answer = answerOf(await request, { like: { wishList: [] } })
  // An answer without data leaves the stored list alone.
  if (answer.data && isNewest()) writePlanState({ wishlistIds: answer.data.wishList })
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
