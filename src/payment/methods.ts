import { ask, isRefusal, showFailure, showSystemError, type Answer } from '@/backend'
import { openDeepLink } from '@/core/links'
import { globalNavigate, resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import { PaymentMethodEnum, type PaymentMethod } from '@/core/paymentMethods'
import { answerQuestion, askUser } from '@/core/questions'
import { settings } from '@/core/settings'
import {
  application,
  currentJourney,
  issuePolicyCheck,
  openHeldStage,
  RegisterFlowService,
} from '@/enrolment'
import { cardGateway } from '@/platform/cardGateway'

import { billOf, findBill, keepBill, lastBill } from './bills'
import { isTransferKnown } from './introduction'
import { showIssued, showOutcome, showProcessing } from './outcomes'
import type { BillGenerationRequest, BillGenerationResponse, PaymentResult } from './records'
import { PaymentService } from './service'
import { reportBill, reportCard } from './tracking'
import { verdictOf, type Verdict } from './verdict'

interface Method {
  /** What the bill's request tells besides the application and the way to pay. */
  request?: () => Partial<BillGenerationRequest>
  /** Explained before the first bill. */
  explain?: () => boolean
  /** Tells partners that it was chosen, before there is a bill. */
  reportChoice?: () => void
  isReported?: true
  /** What there is no paying without, besides the bill's number. */
  needs?: keyof BillGenerationResponse
  open: (bill: BillGenerationResponse) => unknown
  /** Tells the user that there is no bill, in place of a dialog. */
  tellNoBill?: () => unknown
  withoutBill?: () => unknown
}

const { DiRiziveCard, Payoo, MomoGw, Cash, CashToAgent, SmartPayGateWay, VPTransfer } = PaymentMethodEnum

const isAtWaysToPay = () => currentJourney().applicationStage === 'PAYMENT'

/**
 * Shows the ways to pay, which stand one stage before the money is awaited, and never a stage before them. Answers
 * whether they could be shown: the application may have ended meanwhile, on another phone.
 */
export async function showWaysToPay() {
  if (isAtWaysToPay()) openHeldStage()
  else await RegisterFlowService.backCurrentProcess()
  return isAtWaysToPay()
}

async function payByCard(bill: BillGenerationResponse) {
  const { billId = '', orderInfo = '', checkSum = '' } = bill
  const said = await cardGateway.pay({
    merchantId: settings.PAYOO_MERCHANT_ID,
    merchantKey: settings.PAYOO_MERCHANT_SHARE_KEY,
    order: orderInfo,
    checksum: checkSum,
    isProduction: settings.IS_PRODUCTION,
  })
  if (said === 'notAvailable') return showSystemError()
  if (said === 'left') return showWaysToPay()
  const answer = await PaymentService.checkPayment({ billId, paymentMethod: Payoo })
  const verdict = verdictOf(answer)
  // The gateway's own "failed" holds unless the backend knows of the money.
  const isFailed = said === 'failed' && verdict === 'unknown'
  const paidAmount = answer.data?.paidAmount ?? bill.paymentAmount
  return showOutcome(isFailed ? 'notPaid' : verdict, { ...answer.data, paidAmount })
}

/** The wallet is another app; the user comes back by its link, or just so. */
async function payByWallet({ billId = '', momoDeepLink = '' }: BillGenerationResponse) {
  if (await openDeepLink(momoDeepLink)) await askUser('PaymentIsProcessingMomoModal', { billId })
  else showSystemError()
}

const methods: Record<PaymentMethod, Method | undefined> = {
  // There is no paying so yet: its tile says it.
  [DiRiziveCard]: undefined,
  [Payoo]: { needs: 'orderInfo', open: payByCard, reportChoice: reportCard, isReported: true },
  [MomoGw]: {
    request: () => ({
      tavaroDeepLink: `${settings.DOMAIN_WEB}/${settings.PATH_APP}/payment-momo/${Date.now()}/`,
    }),
    needs: 'momoDeepLink',
    open: payByWallet,
    withoutBill: showWaysToPay,
    isReported: true,
  },
  [Cash]: {
    open: (bill) => resetNavigation(ScreenEnum.PaymentIsProcessing, { billGenarateResponse: bill }),
    isReported: true,
  },
  [CashToAgent]: {
    request: () => ({ agentCode: String(application.get('agentCode') ?? '') }),
    open: (bill) => resetNavigation(ScreenEnum.CashToAgentMethodScreen, { billGenarateResponse: bill }),
    isReported: true,
  },
  [SmartPayGateWay]: {
    needs: 'spUrl',
    open: (bill) => resetNavigation(ScreenEnum.SmartPayGateWayScreen, { data: bill }),
    withoutBill: showWaysToPay,
  },
  [VPTransfer]: {
    explain() {
      if (isTransferKnown()) return false
      globalNavigate(ScreenEnum.WelcomeVPTransfer, { method: VPTransfer })
      return true
    },
    open: (bill) => resetNavigation(ScreenEnum.VPBankTransferInfo, { data: bill }),
    tellNoBill: () => globalNavigate(ScreenEnum.VPBankTransferPaymentFailed, { method: VPTransfer }),
  },
}

/** Names come from the backend, too. */
const methodOf = (name: string) => (methods as Readonly<Record<string, Method | undefined>>)[name]

/** Another phone may have made out a bill, too: whether a policy came of the application, whoever paid for it. */
async function showIfIssued(proposalId: string) {
  const { data } = await ask(() => issuePolicyCheck(proposalId))
  const isIssued = !!data && verdictOf({ data }) === 'issued'
  if (isIssued) showIssued(data)
  return isIssued
}

/**
 * Asks for the bill of the open application. Where nothing is left to pay, the policy or the wait for it is shown
 * instead; where there is no bill, the user is told why.
 */
export async function askForBill(name: string) {
  const { request, needs = 'billId', tellNoBill, withoutBill } = methodOf(name) ?? {}
  const { processId, carrierPlanId: planId = '', carrierProductId: productId = '' } = currentJourney()
  const answer = await PaymentService.getBillGenarate({
    proposalNo: processId,
    paymentType: name,
    ...request?.(),
  })
  if (currentJourney().processId !== processId) return undefined
  const { data: bill } = answer
  if (bill?.billId) keepBill({ processId, billId: bill.billId, method: name, planId, productId })
  if (bill?.paymentSucceeded === true) {
    showOutcome(verdictOf(answer), bill)
    return undefined
  }
  if (bill?.billId && bill[needs]) return bill
  if (isRefusal(answer) && (await showIfIssued(processId))) return undefined
  if (tellNoBill) tellNoBill()
  else showFailure(answer)
  await withoutBill?.()
  return undefined
}

/** Hands the user to a way to pay for the open application. */
export async function startMethod(name: string) {
  const method = methodOf(name)
  if (!method || method.explain?.()) return
  const last = billOf(currentJourney().processId)
  if (last && (await lookForMoney(last.billId, last.method))) return
  method.reportChoice?.()
  const bill = await askForBill(name)
  if (!bill) return
  if (method.isReported) reportBill(bill.billId ?? '', name)
  await method.open(bill)
}

const isMoneyThere = (verdict: Verdict) => verdict === 'issued' || verdict === 'paid'

/** Asks how it stands with a bill. Another application than its own may be open by now. */
async function check(billId: string, paymentMethod: string, momoCallbackData?: string) {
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
  const { verdict, result } = await check(billId, MomoGw, momoCallbackData)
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
