import { ask, showFailure, type Answer } from '@/backend'
import { resetToHome } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { answerQuestion } from '@/core/questions'
import { issuePolicyCheck } from '@/enrolment'

import { billOf, findBill, lastBill } from './bills'
import { showIssued, showOutcome, showProcessing } from './outcomes'
import { showWaysToPay } from './places'
import type { PaymentResult } from './records'
import { PaymentService } from './service'
import { verdictOf, type Verdict } from './verdict'

// Whether the money for a bill is there, and what the user sees then.

/** Another phone may have made out a bill, too: whether a policy came of the application, whoever paid for it. */
export async function showIfIssued(proposalId: string) {
  const { data } = await ask(() => issuePolicyCheck(proposalId))
  const isIssued = !!data && verdictOf({ data }) === 'issued'
  if (isIssued) showIssued(data)
  return isIssued
}

const isMoneyThere = (verdict: Verdict) => verdict === 'issued' || verdict === 'paid'

/** Asks how it stands with a bill. Another application than its own may be open by now. */
export async function check(billId: string, paymentMethod: string, momoCallbackData?: string) {
  const answer = await PaymentService.checkPayment({ billId, paymentMethod, momoCallbackData })
  const { processId, planId, productId } = findBill(billId) ?? {}
  const result: PaymentResult = { processId, planId, productId, ...answer.data }
  return { answer, verdict: verdictOf(answer), result }
}

/** Whether the money for a bill has arrived; then its policy is shown, or the wait for it. */
export async function lookForMoney(billId: string, paymentMethod: string) {
  const { verdict, result } = await check(billId, paymentMethod)
  if (isMoneyThere(verdict)) showOutcome(verdict, result)
  return isMoneyThere(verdict)
}

/** The bill that the user wanted to leave when the backend couldn't tell whether it was paid. */
let unclearBill: string | undefined

/** Where the backend can't tell, the user is told so and may ask again; the second time they go on without knowing. */
function holdsBack(verdict: Verdict, billId: string, answer: Answer) {
  const isFirst = verdict === 'unknown' && unclearBill !== billId
  unclearBill = isFirst ? billId : undefined
  if (isFirst) showFailure(answer)
  return isFirst
}

/**
 * Shows how an application stands whose bill was paid outside the app, at a counter, in another app or on another
 * phone: to begin it again would be to pay twice. False where it can be gone on with.
 */
export async function showIfPaid(processId: number | string = '') {
  const bill = billOf(processId)
  const checked = bill && (await check(bill.billId, bill.method))
  if (checked && isMoneyThere(checked.verdict)) {
    showOutcome(checked.verdict, checked.result)
    return true
  }
  if (await showIfIssued(String(processId))) return true
  return !!checked && holdsBack(checked.verdict, bill.billId, checked.answer)
}

/**
 * Back to the ways to pay, unless the bill was paid already. Where the backend can't tell, the user stays at first, and
 * may ask again; the second time they get home, and the application waits as it is. Answers whether there was anywhere
 * to go.
 */
export async function leaveBill(billId: string, paymentMethod: string) {
  const { answer, verdict, result } = await check(billId, paymentMethod)
  if (holdsBack(verdict, billId, answer)) return false
  if (verdict === 'unknown') resetToHome()
  else if (verdict === 'notPaid') await showWaysToPay()
  else showOutcome(verdict, result)
  return true
}

/**
 * The e-wallet has sent the user back, or so a link says. Whatever anybody else's link tells of a payment changes
 * nothing, unless the backend knows of the money.
 */
export async function returnFromWallet(billId: string, momoCallbackData: string) {
  const isExpected = lastBill()?.billId === billId
  if (isExpected) answerQuestion('PaymentIsProcessingMomoModal', undefined)
  const { verdict, result } = await check(billId, PaymentMethodEnum.MomoGw, momoCallbackData)
  if (isExpected || isMoneyThere(verdict)) {
    showOutcome(verdict === 'issued' ? 'paid' : verdict, result)
  }
}

/** The pages of the partner have led back to the app. */
export async function returnFromPartner(billId: string, paymentMethod: string) {
  const { verdict, result } = await check(billId, paymentMethod)
  if (verdict === 'notPaid') await showWaysToPay()
  else showProcessing(result)
}
