import { activeHeartImg, inactiveHeartImg } from '@/assets/image/heart'
import { requireSignIn } from '@/backend'
import { Picture, Press } from '@/components'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { PlanSelectors } from './state'
import type { PlanKey } from './types'
import { isWished, toggleWish } from './wishes'

interface WishHeartProps {
  /** Nothing happens until it is known. */
  plan: PlanKey | undefined
  /** Brings a guest back here after the sign-in. */
  journey?: Parameters<typeof requireSignIn>[0]
  onAdded?: () => void
}

/** Keeps a plan on the user's wishlist. */
export function WishHeart({ plan, journey, onAdded }: WishHeartProps) {
  useLanguage()
  const wishes = useRootSelector(PlanSelectors.wishlistSelector)
  const isActive = !!plan && isWished(wishes, plan)

  function press() {
    if (requireSignIn(journey) && plan) void toggleWish(plan, onAdded)
  }

  return (
    <Press name={I18n.wishlist} aria-pressed={isActive} onPress={press}>
      <Picture source={isActive ? activeHeartImg : inactiveHeartImg} />
    </Press>
  )
}
