import type { IssuedPolicy } from '@/enrolment'

/** What is known of a payment; the pages after it show whatever is there. */
export interface PaymentResult extends IssuedPolicy {
  /** The application that was paid for, where that may not be the open one. */
  processId?: string
  planId?: string
  productId?: string
}

/** What is to be paid, with what its way to pay needs. */
export interface BillGenerationResponse extends PaymentResult {
  billId?: string
  /** Nothing is left to pay. */
  paymentSucceeded?: boolean
  paymentAmount?: number
  paymentDueDate?: string
  isRenewJourney?: boolean
  /** The order of the card gateway. */
  orderInfo?: string
  checkSum?: string
  momoDeepLink?: string
  spUrl?: string
  agentName?: string
  agentCode?: string
  /** The code to scan, as a picture in Base64. */
  qrData?: string
  vanAccName?: string
  vanAccNo?: string
  policyHolder?: string
}

export interface BillGenerationRequest {
  proposalNo: string
  paymentType: string
  agentCode?: string
  /** Where the e-wallet returns to. */
  tavaroDeepLink?: string
}

export interface PaymentCheckRequest {
  billId: string
  paymentMethod: string
  /** What the e-wallet said, as it came. */
  momoCallbackData?: string
}

/** An agent who takes the money was sent a password that the buyer enters. */
export interface AgentOtpResponse {
  /** False when the last password still counts. */
  isSuccess?: boolean
  billId?: string
  agentCode?: string
  agentName?: string
  agentEmail?: string
  cashAmount?: number
  isRenewJourney?: boolean
  paymentDueDate?: string
}
