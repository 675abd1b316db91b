import {
  answerOf,
  ask,
  handleBackendError,
  http,
  notSent,
  pathTo,
  RefundEnum,
  showRefusal,
  type Answer,
} from '@/backend'

import type { RefundRecord } from './record'
import { keepRefund, keepRefunds } from './state'

export const RefundFlowService = {
  /** All refunds; a failed load leaves what is known. */
  getCrmRefund: () =>
    ask(async () => {
      const answer = answerOf(await http.user.get<Answer<RefundRecord[]>>(RefundEnum.CrmRefund), { like: [] })
      if (answer.data) keepRefunds(answer.data)
      return answer
    }),

  /** One refund, by a number of its policy; the user is told why it can't be had. */
  async getCrmRefundFromEbtPolicyNo(policyNumber: string | null | undefined) {
    if (!policyNumber) return undefined
    const answer = await ask(async () =>
      answerOf(await http.user.get<Answer<RefundRecord>>(pathTo(RefundEnum.CrmRefund, policyNumber))),
    )
    showRefusal(answer)
    if (answer.data) keepRefund(answer.data)
    return answer.data
  },

  /** Says where the money goes, once and for all. */
  updateCrmRefund: (refund: RefundRecord, account: Partial<RefundRecord>) =>
    ask(async () => {
      const { ebaoPolicyNo, proposalNumber, refundChannelName, id } = refund
      if (!ebaoPolicyNo) return notSent
      const body = { ...account, ebaoPolicyNo, proposalNumber, refundChannelName, id }
      const answer = answerOf(await http.user.post<Answer<RefundRecord>>(RefundEnum.UpdateCrmRefund, body))
      if (answer.error && !handleBackendError(answer.error.error?.errors)) showRefusal(answer)
      if (answer.data) keepRefund(answer.data)
      return answer
    }),
}
