import { failedPaymentImg } from '@/assets/image/payment'
import { NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { resetToHome, useParams } from '@/core/navigation'
import { currentJourney, goOnWithHeld } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'

import { openPaymentFacts, PaymentInfoView } from '../components/facts'
import { showIfPaid } from '../money'

const payAgain = async () => (await showIfPaid(currentJourney().processId)) || goOnWithHeld()

export default function FailedOnlinePayment() {
  useLanguage()
  const { result = {} } = useParams<'PaymentFaild'>()
  return (
    <NoticePage
      picture={failedPaymentImg}
      title={I18n.yourPaymentFailed}
      text={I18n.yourPaymentFailedDesc}
      answers={[
        { title: I18n.payAgain, onPress: payAgain },
        { title: I18n.contactHotline, onPress: callHotline },
        { title: I18n.backToHome, onPress: resetToHome, look: 'plain' },
      ]}
    >
      <PaymentInfoView facts={openPaymentFacts(result)} />
    </NoticePage>
  )
}
