import { isRefusal, showFailure, showSystemError } from '@/backend'
import { openDeepLink } from '@/core/links'
import { currentRouteName, globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { PaymentMethodEnum, type PaymentMethod } from '@/core/paymentMethods'
import { askUser } from '@/core/questions'
import { settings } from '@/core/settings'
import { application, currentJourney } from '@/enrolment'
import { cardGateway } from '@/platform/cardGateway'

import { billOf, findBill, keepBill } from './bills'
import { isTransferKnown } from './introduction'
import { check, showIfIssued, showIfPaid } from './money'
import { showOutcome } from './outcomes'
import { showWaysToPay } from './places'
import type { BillGenerationRequest, BillGenerationResponse } from './records'
import { PaymentService } from './service'
import { reportBill, reportCard } from './tracking'
import { verdictOf } from './verdict'

interface Method {
  /** What the bill's request tells besides the application and the way to pay. */
  request?: () => Partial<BillGenerationRequest>
  /** Explained before the first bill, where there is anything to pay. */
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

const isOfOpenApplication = (billId: string) => billOf(currentJourney().processId)?.billId === billId

/**
 * In a browser the app goes on beside the card's page: by the time that this ends, the application may have another
 * bill, or another way to pay whose bill is still to come.
 */
function isReplaced(billId: string) {
  const chosen = application.get('paymentMethod')
  return !findBill(billId) || (isOfOpenApplication(billId) && !!chosen && chosen !== Payoo)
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
  if (said === 'left') {
    const isAtWaysToPay = currentRouteName() === ScreenEnum.PaymentMethod && isOfOpenApplication(billId)
    return isAtWaysToPay && !isReplaced(billId) && showWaysToPay()
  }
  const { verdict, result } = await check(billId, Payoo)
  // The gateway's own "failed" holds unless the backend knows of the money.
  const outcome = said === 'failed' && verdict === 'unknown' ? 'notPaid' : verdict
  if (outcome === 'notPaid' && isReplaced(billId)) return undefined
  const paidAmount = result.paidAmount ?? bill.paymentAmount
  return showOutcome(outcome, { ...result, paidAmount })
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
  const { processId, isFreePremium } = currentJourney()
  if (!method || (!isFreePremium && method.explain?.())) return
  if (billOf(processId) && (await showIfPaid(processId))) return
  method.reportChoice?.()
  const bill = await askForBill(name)
  if (!bill) return
  if (method.isReported) reportBill(bill.billId ?? '', name)
  await method.open(bill)
}
