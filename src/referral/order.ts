import { findBy } from '@/core/lists'
import { defineState } from '@/core/state'

import { ReferralProgramStageEnum, type Invitation } from './programme'

const { ReferralRegistrationStage, ReferralPurchasingStage } = ReferralProgramStageEnum

/** By when a friend reached a step. The names are those of the texts that offer the orders. */
export const orders = {
  recentlyJoined: { stage: ReferralRegistrationStage, isLatestFirst: true },
  oldestJoined: { stage: ReferralRegistrationStage, isLatestFirst: false },
  purchaseAscending: { stage: ReferralPurchasingStage, isLatestFirst: true },
  purchaseDescending: { stage: ReferralPurchasingStage, isLatestFirst: false },
} as const

export type Order = keyof typeof orders

/** Holds until the app starts anew. */
export const sorting = defineState({
  name: 'invitationSorting',
  initial: { order: undefined as Order | undefined },
  user: 'all',
  passing: 'all',
})
export const selectOrder = sorting.field('order')

/** The friends who came first stand first, until the user has chosen otherwise. */
export function inOrder(invitations: readonly Invitation[], order: Order = 'oldestJoined') {
  const { stage, isLatestFirst } = orders[order]
  const reached = (invitation: Invitation) => findBy(invitation.stages, 'name', stage)?.created ?? ''
  return invitations.toSorted((one, other) => {
    const [first, second] = isLatestFirst ? [other, one] : [one, other]
    return reached(first) < reached(second) ? -1 : Number(reached(first) > reached(second))
  })
}
