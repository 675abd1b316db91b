import { defineState } from '@/core/state'

/**
 * The bill that the user was last sent away with. Whoever comes back to the same application, be it after a restart,
 * may have paid it without the app having heard of it.
 */
export const lastBill = defineState({
  name: 'lastBill',
  initial: { processId: '', billId: '', method: '', planId: '', productId: '' },
  user: 'all',
})

/** The last bill, if it is that of the given application. */
export function billOf(processId: number | string) {
  const last = lastBill.read()
  return last.billId && last.processId === String(processId) ? last : undefined
}
