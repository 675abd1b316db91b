/*
 * Shows the refunds of a user's policies and takes the bank account for one. Both routes for a
 * single policy go through find, which refuses if that policy has no refund, while the list just
 * leaves such policies out. An update writes on the refund object itself and answers with its new
 * record.
 */
import { ok, refuse, type Request, type Routes, texts } from '../feature.ts'
import { findPolicy, policiesOf } from '../policies.ts'
import { refundOf, toRefundRecord } from '../refunds.ts'
import { requireUser } from '../sessions.ts'

function find(request: Request, policyNumber: unknown) {
  const policy = findPolicy(policyNumber, requireUser(request), request.state)
  const refund = refundOf(policy, request.state)
  if (!refund) throw refuse(404, 'CANCEL_POLICY_PROCESS_NOT_EXISTED(404019)')
  return { policy, refund }
}

const routes: Routes = {
  'GET /crm-refund': (request, state) =>
    ok(
      policiesOf(requireUser(request), state)
        .toReversed()
        .flatMap((policy) => {
          const refund = refundOf(policy, state)
          return refund ? [toRefundRecord(policy, refund, state)] : []
        }),
    ),

  'GET /crm-refund/:policyNumber': (request, state) => {
    const { policy, refund } = find(request, request.params.policyNumber)
    return ok(toRefundRecord(policy, refund, state))
  },

  // The account can be given once.
  'POST /crm-refund/update': (request, state) => {
    const { ebaoPolicyNo, bankName, accountNumber, accountHolder } = texts(
      request,
      'ebaoPolicyNo',
      'bankName',
      'accountNumber',
      'accountHolder',
    )
    const { policy, refund } = find(request, ebaoPolicyNo)
    // submittedAt marks the refund as settled. Comparing with undefined makes even a time of 0
    // count as submitted.
    if (refund.submittedAt !== undefined) throw refuse(400, 'CANCEL_POLICY_FINALIZED(400028)')
    // The branch is read only for the Insurer channel, and before the refund is changed, so a
    // refusal here would leave it open for another try.
    const { bankBranchName } = refund.channel === 'Insurer' ? texts(request, 'bankBranchName') : {}
    refund.account = { bankName, bankBranchName, accountNumber, accountHolder }
    refund.submittedAt = state.now()
    return ok(toRefundRecord(policy, refund, state))
  },
}

export default routes
