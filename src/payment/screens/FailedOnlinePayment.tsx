/*
 * Tells that an online payment failed, shows the facts known about it and offers another try.
 * Before paying again it checks whether the money has arrived after all, then compares the failed
 * application with the one now open to choose where to go.
 */
import { failedPaymentImg } from '@/assets/image/payment'
import { NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { resetToHome, useParams } from '@/core/navigation'
import { currentJourney, goOnWithHeld } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'

import { openPaymentFacts, PaymentInfoView } from '../components/facts'
import { showIfPaid } from '../money'
import { goToPolicies } from '../places'

/** Another application than the one that was to be paid may be open by now. */
async function payAgain(failed: string | undefined) {
  const { processId } = currentJourney()
  // This comes first so that nobody pays twice for what is already paid. Without a failed id, the
  // open application is checked.
  if (await showIfPaid(failed ?? processId)) return
  // If A failed and B is open now, going on would pay for B, so the pending policies are shown
  // instead. With the same id, or none, the open application goes on.
  if (failed && failed !== processId) goToPolicies({ stage: 'pending' })
  else await goOnWithHeld()
}

export default function FailedOnlinePayment() {
  useLanguage()
  const { result = {} } = useParams<'PaymentFaild'>()
  return (
    <NoticePage
      picture={failedPaymentImg}
      title={I18n.yourPaymentFailed}
      text={I18n.yourPaymentFailedDesc}
      answers={[
        { title: I18n.payAgain, onPress: () => payAgain(result.processId) },
        { title: I18n.contactHotline, onPress: callHotline },
        { title: I18n.backToHome, onPress: resetToHome, look: 'plain' },
      ]}
    >
      <PaymentInfoView facts={openPaymentFacts(result)} />
    </NoticePage>
  )
}
