import { defineState } from '@/core/state'

export interface Bill {
  billId: string
  method: string
  /** The application that it is for. */
  processId: string
  planId: string
  productId: string
}

/** More than a user has open at a time. */
const MOST = 10

/**
 * The bills that the user was sent away with, the last one first. A user who comes back to an application, be it
 * after a restart, may have paid its bill without the app having heard of it.
 */
const kept = defineState({ name: 'bills', initial: { bills: [] as readonly Bill[] }, user: 'all' })

/** An application has one bill at a time. */
export function keepBill(bill: Bill) {
  const others = kept.read().bills.filter(({ processId }) => processId !== bill.processId)
  kept.write({ bills: [bill, ...others].slice(0, MOST) })
}

export const lastBill = () => kept.read().bills[0]
export const findBill = (id: string) => kept.read().bills.find(({ billId }) => billId === id)
export const billOf = (application: number | string) =>
  kept.read().bills.find(({ processId }) => processId === String(application))
