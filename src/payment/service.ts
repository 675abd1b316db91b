/*
 * Sends the payment requests to the backend. Every call goes through `post`, which uses the
 * signed-in user's client, takes the answer out of the response and hands the work to `ask`.
 */
import { Platform } from 'react-native'

import { answerOf, ask, http, PaymentEndPointEnum, type Answer } from '@/backend'

import type {
  AgentOtpResponse,
  BillGenerationRequest,
  BillGenerationResponse,
  PaymentCheckRequest,
  PaymentResult,
} from './records'

/**
 * `ask` gets a function, not a running request, so nothing is sent before `ask` calls it.
 */
const post = <Data>(path: string, body: object, like?: Partial<Data>) =>
  ask(async () => answerOf(await http.user.post<Answer<Data>>(path, body), { like }))

export const PaymentService = {
  // deviceType comes last in the body and so replaces one in the request.
  getBillGenarate: (request: BillGenerationRequest) =>
    post<BillGenerationResponse>(PaymentEndPointEnum.BillGeneration, { ...request, deviceType: Platform.OS }),
  checkPayment: (request: PaymentCheckRequest) =>
    post<PaymentResult>(PaymentEndPointEnum.PaymentCheck, request),
  generateAgentOtp: (request: { billId?: string; agentCode?: string }) =>
    post<AgentOtpResponse>(PaymentEndPointEnum.GenerateAgentOtp, request, { isSuccess: true }),
  verifyAgentOtp: (request: { agentEmail?: string; otpCode: string }) =>
    post<{ success?: boolean }>(PaymentEndPointEnum.ValidateAgentOtp, request, { success: true }),
}
