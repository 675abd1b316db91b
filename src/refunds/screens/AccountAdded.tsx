/*
 * Confirms that the bank account was taken and shows it once more. The one button loads the
 * refunds anew and then leads to the policy the user came from, or to the refund's page if no
 * policy was passed.
 */
import { updateRefundSuccessfullyIcon } from '@/assets/image/refund'
import { Card, NoticePage, Rows } from '@/components'
import { navigateToPolicyDetail, resetNavigatorToRefundDetail, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { accountRows } from '../RefundInformation'
import { RefundFlowService } from '../service'

/** It is known where the money goes. */
export default function UpdateRefundBankSuccessfullyScreen() {
  useLanguage()
  const { refund, policy } = useParams<'UpdateRefundBankSuccessfullyScreen'>()

  async function goOn() {
    // Awaited so that the reload comes before the move; its result isn't looked at, so a returned
    // error doesn't hold the user here.
    await RefundFlowService.getCrmRefund()
    if (policy) navigateToPolicyDetail({ policy })
    else resetNavigatorToRefundDetail({ refund })
  }
  return (
    <NoticePage
      picture={updateRefundSuccessfullyIcon}
      title={I18n.bankAccountSuccessfullyAdded}
      text={I18n.theInsurerWillPayThroughThisAccount}
      answers={[{ title: I18n.okContinue, onPress: () => void goOn() }]}
    >
      <Card style={{ alignSelf: 'stretch' }}>
        <Rows>{accountRows(refund)}</Rows>
      </Card>
    </NoticePage>
  )
}
