/*
 * Makes a bill for a journey, tells how a bill stands, and lets an agent who takes cash confirm
 * one with a code sent by email. Bill generation picks the particulars of the chosen way to pay,
 * and the check finds the bill again by its id. For cash with an agent, the app first asks for a
 * code and then has it validated, and a right code is what leads to payBill here. Bills, journeys
 * and codes are all reached through the request's state.
 */
import { sendCode, tryCode } from '../codes.ts'
import { agents } from '../data/agents.ts'
import { drawCode } from '../drawing.ts'
import { type Bill, findBill, makeBill, openBills, payBill, toPaymentResult } from '../enrolment/bills.ts'
import { findJourney } from '../enrolment/journeys.ts'
import { applicationStageOf } from '../enrolment/stage.ts'
import { ok, refuse, Refusal, type Request, type Routes, texts } from '../feature.ts'
import { offerOf } from '../policies.ts'
import { requireUser } from '../sessions.ts'

/** Where the stand-in of a payment service asks for the money, and then goes back to. */
const cashier = (bill: Bill, { origin }: Request, back: string) =>
  `${origin}/cashier/${bill.id}?${new URLSearchParams({ return: back })}`

/** What each way to pay needs besides the bill's number. */
const particulars: Record<string, (bill: Bill, request: Request) => object> = {
  payoo: (bill, request) => ({
    orderInfo: `<order><id>${bill.id}</id><amount>${bill.amount}</amount><page>${request.origin}/cashier/${bill.id}</page></order>`,
    checkSum: bill.id,
  }),
  // The way back is the app's deep link with the bill's id added twice, so bill 7 ends in
  // 7?data=7. URLSearchParams encodes the whole link in cashier, so its own question mark cannot
  // split the cashier's query.
  momoGw: (bill, request) => ({
    momoDeepLink: cashier(bill, request, `${request.body.tavaroDeepLink}${bill.id}?data=${bill.id}`),
  }),
  smpGw: (bill, request) => ({ spUrl: cashier(bill, request, `${request.origin}/app/main`) }),
  vpTransfer: (bill) => ({
    qrData: drawCode(bill.id).toString('base64'),
    vanAccName: 'TAVARO24',
    vanAccNo: `TAV${bill.id}`,
  }),
  cashAgent: (_, { body }) => {
    // This reads the agent from the body of the request, while agentBillOf later reads it from the
    // journey's answers, so both must name the same agent for the codes to work.
    const agentCode = String(body.agentCode)
    const agent = agents[agentCode]
    if (!agent) throw refuse(404, 'AGENT_NOT_EXIST(404020)')
    return { agentCode, agentName: agent.name }
  },
  cash: () => ({}),
}

/** A bill of the user that is to be paid to an agent. */
function agentBillOf(request: Request, isWanted: (bill: Bill, agentCode: string) => boolean) {
  // Gives the first open bill that is the user's own, is paid through an agent, has a known agent
  // and passes the caller's test. Owner and method are checked first, so findJourney is asked only
  // about the user's own bills.
  const user = requireUser(request)
  for (const bill of openBills(request.state)) {
    if (bill.userId !== user.id || bill.method !== 'cashAgent') continue
    const code = String(findJourney(bill.processId, user, request.state).answers.agentCode)
    const agent = agents[code]
    if (agent && isWanted(bill, code)) return { bill, agentCode: code, agent }
  }
  throw refuse(404, 'BILL_NOT_FOUND(404011)')
}

/** As many as the app allows. */
const AGENT_TRIES = 5

const routes: Routes = {
  'POST /payment/bill-generation': (request, state) => {
    const user = requireUser(request)
    const { proposalNo, paymentType } = texts(request, 'proposalNo', 'paymentType')
    const journey = findJourney(proposalNo, user, state)
    const toParticulars = particulars[paymentType]
    const isDue = journey.isWaiting || applicationStageOf(journey) === 'PAYMENT'
    // An unknown way to pay and a journey that is not due get the same refusal. It comes before
    // makeBill, so neither leaves a bill behind.
    if (!toParticulars || !isDue) throw refuse(500, 'BILL_GENERATION_ERROR(500031)')

    const bill = makeBill(journey, paymentType, state)
    // makeBill can give a bill that already has its money. Then the result goes back in place of
    // the particulars, so the app does not ask for payment again.
    if (bill.paidAt || bill.moneyAt)
      return ok({ paymentSucceeded: true, billId: bill.id, ...toPaymentResult(bill, user, state) })
    return ok({
      billId: bill.id,
      paymentAmount: bill.amount,
      paymentDueDate: bill.dueDate,
      isRenewJourney: !!journey.refPolicyNumber,
      productId: offerOf(journey).product.id,
      policyHolder: journey.answers.policyHolderFullName,
      ...toParticulars(bill, request),
    })
  },

  'POST /payment/check': (request, state) => {
    const user = requireUser(request)
    const bill = findBill(texts(request, 'billId').billId, state)
    // Someone else's bill is answered as not found, not as forbidden.
    if (bill.userId !== user.id) throw refuse(404, 'BILL_NOT_FOUND(404011)')
    return ok(toPaymentResult(bill, user, state))
  },

  'POST /payment/generate-agent-otp': (request, state) => {
    const { billId } = texts(request, 'billId')
    const { bill, agentCode, agent } = agentBillOf(request, ({ id }) => id === billId)
    const answer = {
      billId,
      agentCode,
      agentName: agent.name,
      agentEmail: agent.email,
      cashAmount: bill.amount,
      paymentDueDate: bill.dueDate,
    }
    try {
      sendCode(agent.email, state)
    } catch (error) {
      // The code from a moment ago still counts.
      if (error instanceof Refusal) return ok({ ...answer, isSuccess: false })
      // Only a Refusal from sendCode is turned into an answer; any other error is a real failure
      // and must go on up.
      throw error
    }
    return ok({ ...answer, isSuccess: true })
  },

  'POST /payment/validate-agent-otp': (request, state) => {
    const { agentEmail, otpCode } = texts(request, 'agentEmail', 'otpCode')
    // The app sends the agent's email and no bill id here, so the bill is found by the agent its
    // journey names.
    const { bill } = agentBillOf(request, (_, code) => agents[code]?.email === agentEmail)
    const { success } = tryCode(agentEmail, otpCode, state, AGENT_TRIES)
    // A wrong code still answers ok, with success false, and leaves the bill as it was.
    if (success) payBill(bill, state)
    return ok({ success })
  },
}

export default routes
