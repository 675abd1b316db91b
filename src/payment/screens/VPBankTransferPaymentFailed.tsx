/*
 * Tells that a transfer couldn't be started and offers the same method again or the choice of
 * another.
 */
import { warnVPTransferLogo } from '@/assets/image/payment'
import { NoticePage } from '@/components'
import { useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { startMethod } from '../methods'
import { showWaysToPay } from '../places'

/** There was no bill for a transfer. */
export default function VPBankTransferPaymentFailed() {
  useLanguage()
  const { method } = useParams<'VPBankTransferPaymentFailed'>()

  async function tryAgain() {
    // The ways to pay are shown first, and the method from the route starts only if that
    // succeeded.
    if (await showWaysToPay()) await startMethod(method)
  }

  return (
    <NoticePage
      picture={warnVPTransferLogo}
      title={I18n.weSorryButSomethingWentWrong}
      text={I18n.pleaseTryAgainInaMoment}
      answers={[
        { title: I18n.tryAgain, onPress: () => void tryAgain() },
        { title: I18n.chooseAnotherPaymentMethod, onPress: () => void showWaysToPay() },
      ]}
    />
  )
}
