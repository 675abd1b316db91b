import type { CardPayment } from './types'

const outcomes = new Map<unknown, CardPayment>([
  [-1, 'failed'],
  [0, 'paid'],
  [1, 'unknown'],
  [2, 'left'],
])

/** Reads the number by which the gateway tells how a payment ended. */
export const outcomeOf = (result: unknown) => {
  const record = typeof result === 'object' && result !== null ? result : {}
  return 'groupType' in record ? outcomes.get(record.groupType) : undefined
}
