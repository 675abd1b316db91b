import { randomInt } from 'node:crypto'

import type { GiftOffer } from '../../src/plan/types.ts'
import { labels } from '../data/enrolment/labels.ts'
import { type Journey, journeys } from '../data/journeys.ts'
import { addMonths, type Policy, toLocalTime, wholeDays } from '../data/policies.ts'
import { about, messages } from '../data/messages.ts'
import { gifts, wonWith } from '../data/promotions.ts'
import { type User, users } from '../data/users.ts'
import { refuse } from '../feature.ts'
import { notePurchase, referrerByCode } from '../referrals.ts'
import { addPolicy, beginOf, carrierNumberOf, offerOf, policiesOf } from '../policies.ts'
import { tellUser } from '../push.ts'
import type { State } from '../state.ts'
import { dueDateOf, isOverdue } from './deadline.ts'
import { amountDue, isGift } from './discounts.ts'
import { journeysOf, removeJourney } from './journeys.ts'
import { peopleOf } from './people.ts'
import { monthsOf, type Price } from './price.ts'

/** How long an insurer takes that doesn't issue the policy at once. */
const ISSUING = 20_000

export interface Bill {
  id: string
  userId: string
  processId: string
  /** Id of the way to pay. */
  method: string
  amount: number
  dueDate?: string
  /** When the money came, if the insurer takes a while for the policy. */
  moneyAt?: number
  paidAt?: string
  buyType: 'NORMAL' | 'B1G1'
  referrerName?: string
  /** Won with this purchase. */
  gift?: GiftOffer
  /** Issued when the money was there. */
  policy?: Policy
}

const bills: Record<string, Bill> = {}

export const openBills = (state: State) => Object.values(state.of(bills)).filter(({ paidAt }) => !paidAt)

export function findBill(id: unknown, state: State) {
  const bill = state.of(bills)[String(id)]
  if (!bill) throw refuse(404, 'BILL_NOT_FOUND(404011)')
  return bill
}

export const billOf = (processId: unknown, state: State) =>
  Object.values(state.of(bills)).find((bill) => bill.processId === processId)

/** Whoever chooses another way to pay gets another bill, unless the money is there. */
export function dropBill({ processId }: Journey, state: State) {
  const bill = billOf(processId, state)
  if (bill && !bill.moneyAt) delete state.of(bills)[bill.id]
}

/** The bill of an application for the chosen way to pay. What costs nothing is paid at once. */
export function makeBill(journey: Journey, method: string, state: State) {
  const known = billOf(journey.processId, state)
  if (known && (known.method === method || known.moneyAt)) return known
  dropBill(journey, state)

  const bill: Bill = {
    id: String(randomInt(1_000_000_000, 10_000_000_000)),
    userId: journey.userId,
    processId: journey.processId,
    method,
    amount: amountDue(journey, state),
    dueDate: dueDateOf(journey),
    buyType: isGift(journey, state) ? 'B1G1' : 'NORMAL',
    referrerName: referrerByCode(journey.answers.agentCode, state)?.name,
  }
  state.of(bills)[bill.id] = bill
  if (bill.amount === 0) payBill(bill, state)
  return bill
}

/** It lasts as long as was paid for. */
function periodOf(journey: Journey, price: Price, state: State) {
  const { answers } = journey
  const offer = offerOf(journey)
  if (offer.shelf.price === 'trip') {
    return wholeDays(String(answers.travelDepartureDate), String(answers.travelArrivalDate))
  }
  const from = toLocalTime(beginOf(journey, state))
  return { from, to: addMonths(from, monthsOf(offer, price)) }
}

/** The policy that an application is to become. */
function toPolicy(journey: Journey, user: User, state: State) {
  const { price } = journey
  if (!price) throw new Error(`Application ${journey.processId} has no price`)
  return {
    userId: user.id,
    proposalNumber: journey.processId,
    planId: journey.planId,
    ...periodOf(journey, price, state),
    sumInsured: price.sumInsured,
    premium: price.premium,
    ...peopleOf(journey, user),
    answers: journey.answers,
    renewedFrom: journey.refPolicyNumber,
  }
}

/** What is read of an application before it is signed, under its number. */
export function draftOf(number: string | undefined, state: State): Policy | undefined {
  const journey = state.of(journeys).find(({ processId }) => processId === number)
  const user = state.of(users).find(({ id }) => id === journey?.userId)
  return journey && user && { ...toPolicy(journey, user, state), number: journey.processId }
}

/** The money is there: the policy is issued, and the application is done. */
export function payBill(bill: Bill, state: State) {
  const user = state.of(users).find(({ id }) => id === bill.userId)
  const journey = user && journeysOf(user, state).find(({ processId }) => processId === bill.processId)
  if (bill.paidAt || !journey) throw refuse(409, 'BILL_ID_HAS_BEEN_PAID(409004)')

  bill.paidAt = toLocalTime(state.now())
  bill.policy = addPolicy({ ...toPolicy(journey, user, state), paid: bill.amount }, state)
  removeJourney(journey, state)
  notePurchase(user, state)
  const [en, vi] = offerOf(journey).product.name
  const number = carrierNumberOf(bill.policy)
  tellUser(user, 'policy', state, {}, about([`${en} (${number})`, `${vi} (${number})`], messages.policy))
  const held = state.of(gifts)[user.id] ?? []
  const won = held.length ? undefined : wonWith[journey.planId]
  if (won) {
    bill.gift = won
    state.of(gifts)[user.id] = [won]
  } else if (bill.buyType === 'B1G1') {
    state.of(gifts)[user.id] = held.filter(({ getPlanId }) => getPlanId !== journey.planId)
  }
}

/** The money is there, the policy takes a moment. */
export function takeMoney(bill: Bill, state: State) {
  bill.moneyAt = state.now()
}

/** The insurers get round to the policies that took a moment. */
export function settleBills(state: State) {
  for (const bill of openBills(state)) {
    if (bill.moneyAt && state.now() >= bill.moneyAt + ISSUING) payBill(bill, state)
  }
}

/** Applications that nobody has paid in time are cancelled. */
export function cancelOverdue(state: State) {
  const overdue = state.of(journeys).filter((journey) => isOverdue(journey, state))
  for (const journey of overdue.filter(({ processId }) => !billOf(processId, state)?.moneyAt)) {
    dropBill(journey, state)
    removeJourney(journey, state)
  }
}

/** What the pages after a payment show; without a policy number as long as the money is awaited. */
export function toPaymentResult(bill: Bill, user: User, state: State) {
  const { language } = user
  const method = labels[bill.method]?.[language === 'en' ? 0 : 1]
  const { policy } = bill
  if (!policy) return { isSuccess: !!bill.moneyAt, paidAmount: bill.amount, paymentMethod: method }
  const { plan, product } = offerOf(policy)
  return {
    isSuccess: true,
    policyNumber: (bill.buyType === 'B1G1' ? policiesOf(user, state).slice(-2) : [policy])
      .map(carrierNumberOf)
      .join(','),
    paidAmount: bill.amount,
    premiumAmount: policy.premium,
    issueDate: bill.paidAt,
    paymentMethod: method,
    policyName: product.name[language === 'en' ? 0 : 1],
    insurer: product.insurer,
    planId: plan.planId,
    productId: product.id,
    buyType: bill.buyType,
    getOnePromotion: bill.gift,
    lotteryData: policy.renewedFrom ? { policyNumber: carrierNumberOf(policy) } : undefined,
    referrerName: bill.referrerName,
  }
}
