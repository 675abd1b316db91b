import type { Answer } from '@/backend'
import { MAXIMUM_WISHLIST } from '@/core/constants'
import { showLimit } from '@/core/limitToast'
import { RootStore } from '@/core/state'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n } from '@/i18n'

import { isSamePlan, PlanSelectors } from './state'
import type { PlanKey } from './types'
import { wishlist } from './wishlist'

export const isWished = (wishes: readonly PlanKey[], plan: PlanKey) =>
  wishes.some((wish) => isSamePlan(wish, plan))

const isDone = (change: Promise<Answer>) =>
  change.then(
    ({ data }) => !!data,
    () => false,
  )

async function addWish(plan: PlanKey, onAdded?: () => void) {
  if (!(await isDone(wishlist.addWishlist(plan)))) return
  onAdded?.()
  showToast({
    type: ToastEnum.AddedWishlist,
    position: ToastPositionEnum.Bottom,
    text1: I18n.addedToWishlist,
    text2: I18n.hide,
  })
}

/** Takes a plan off the wishlist. Once it has gone, the user can have it back. */
export async function removeWish(plan: PlanKey) {
  if (!(await isDone(wishlist.deleteWishlist(plan)))) return
  showToast({
    type: ToastEnum.RemovedWishlistToast,
    position: ToastPositionEnum.Bottom,
    text1: I18n.policyRemovedFromWishlist,
    text2: I18n.undo,
    props: { onUndoCallback: () => void isDone(wishlist.addWishlist(plan)) },
  })
}

let isChanging = false

/** Adds a plan to the wishlist, or takes it off again. A second press waits until the first has its answer. */
export async function toggleWish(plan: PlanKey, onAdded?: () => void) {
  if (isChanging) return
  const wishes = PlanSelectors.wishlistSelector(RootStore.getState())
  const isRemoval = isWished(wishes, plan)
  if (!isRemoval && wishes.length >= MAXIMUM_WISHLIST) return showLimit(MAXIMUM_WISHLIST)
  isChanging = true
  try {
    await (isRemoval ? removeWish(plan) : addWish(plan, onAdded))
  } finally {
    isChanging = false
  }
}
