/*
 * Shows the notice for a payment that is still being processed, with the facts of the payment
 * below it. useIssuedPolicy polls in the background and opens the issued policy by itself, so the
 * three buttons are just ways to leave earlier.
 */
import { clockPerspectiveImg } from '@/assets/image/payment'
import { NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { openPaymentFacts, PaymentInfoView } from '../components/facts'
import { goHomeAfterPurchase, goToPoliciesToCome } from '../places'
import { useIssuedPolicy } from '../useIssuedPolicy'

/** The money is on its way, or there; the policy isn't yet. */
export default function WaitingOnlinePayment() {
  useLanguage()
  // Without a result, processId is undefined and useIssuedPolicy falls back to the process of the
  // current journey.
  const { result = {} } = useParams<'PaymentProgressing'>()
  useIssuedPolicy(result.processId)
  return (
    <NoticePage
      picture={clockPerspectiveImg}
      title={I18n.yourPaymentIsProcessing}
      text={I18n.paymentProcessingDesc}
      answers={[
        { title: I18n.goToPoliciesManagement, onPress: goToPoliciesToCome },
        { title: I18n.contactHotline, onPress: callHotline },
        { title: I18n.backToHome, onPress: goHomeAfterPurchase, look: 'plain' },
      ]}
    >
      <PaymentInfoView facts={openPaymentFacts(result)} />
    </NoticePage>
  )
}
