import { defineState } from '@/core/state'

/**
 * The bill that the user was last sent away with. Whoever comes back to the same application, be it after a restart,
 * may have paid it without the app having heard of it.
 */
export const lastBill = defineState({
  name: 'lastBill',
  initial: { processId: '', billId: '', method: '' },
  user: 'all',
})
