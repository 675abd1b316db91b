import { defineState, useRootSelector } from '@/core/state'

import type { RefundRecord } from './record'

const state = defineState({
  name: 'refundFlowStateName',
  initial: {
    /** Nothing until they were loaded. */
    refunds: undefined as readonly RefundRecord[] | undefined,
  },
  user: 'all',
})

export const readRefunds = () => state.read().refunds
export const keepRefunds = (refunds: readonly RefundRecord[] | undefined) => state.write({ refunds })

/** Takes the place of what was known of the same refund. */
export function keepRefund(refund: RefundRecord) {
  const refunds = readRefunds() ?? []
  const place = refunds.findIndex(({ ebaoPolicyNo }) => ebaoPolicyNo === refund.ebaoPolicyNo)
  if (place >= 0) keepRefunds(refunds.with(place, refund))
  else keepRefunds([...refunds, refund])
}

const refundsSelector = state.field('refunds')
export const useRefunds = () => useRootSelector(refundsSelector)

/** A refund as it was last heard of. */
export const useRefund = (refund: RefundRecord) =>
  useRefunds()?.find(({ ebaoPolicyNo }) => ebaoPolicyNo === refund.ebaoPolicyNo) ?? refund
