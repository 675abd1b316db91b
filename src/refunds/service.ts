import {
  answerOf,
  ask,
  http,
  loader,
  notSent,
  pathTo,
  reactToFailure,
  RefundEnum,
  showRefusal,
  type Answer,
} from '@/backend'
import { isEqual } from '@/core/equal'
import { resetNavigatorToRefundDetail } from '@/core/navigation'

import { viewRefund, type RefundRecord } from './record'
import { keepRefund, keepRefunds, readRefunds } from './state'

const like = { ebaoPolicyNo: '' }

const askForRefund = async (policyNumber: string) =>
  answerOf(await http.user.get<Answer<RefundRecord>>(pathTo(RefundEnum.CrmRefund, policyNumber)), { like })

/** Whether a refund goes to this account. */
const isPaidTo = (refund: RefundRecord, account: Partial<RefundRecord>) =>
  isEqual({ ...refund, ...account }, refund)

const loadRefunds = loader({
  path: RefundEnum.CrmRefund,
  like: [like],
  read: readRefunds,
  write: keepRefunds,
})

export const RefundFlowService = {
  loadRefunds,
  /** The same under the cover. */
  getCrmRefund: () => ask(loadRefunds),

  /** One refund, by a number of its policy; the user is told why it can't be had. */
  async getCrmRefundFromEbtPolicyNo(policyNumber: string | null | undefined) {
    const answer = policyNumber ? await ask(() => askForRefund(policyNumber)) : notSent
    showRefusal(answer)
    if (answer.data) keepRefund(answer.data)
    return answer.data
  },

  /** Says where the money goes, once and for all. */
  updateCrmRefund: (refund: RefundRecord, account: Partial<RefundRecord>) =>
    ask(async () => {
      const { proposalNumber, refundChannelName, id } = refund
      const ebaoPolicyNo = refund.ebaoPolicyNo ?? ''
      const body = { ...account, ebaoPolicyNo, proposalNumber, refundChannelName, id }
      const answer = answerOf(await http.user.post<Answer<RefundRecord>>(RefundEnum.UpdateCrmRefund, body), {
        like,
      })
      // The answer may have got lost on its way, though the account was taken; a second try would be refused.
      const present = answer.data ?? (await askForRefund(ebaoPolicyNo)).data
      const isTaken = !!answer.data || (!!present && isPaidTo(present, account))
      if (present) keepRefund(present)
      if (isTaken) return { data: present }
      // Whoever has told another account on another phone finds it on the refund's page.
      if (present && !viewRefund(present).asksForAccount) resetNavigatorToRefundDetail({ refund: present })
      else reactToFailure(answer)
      return answer
    }),
}
