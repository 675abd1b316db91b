import { failedPaymentImg } from '@/assets/image/payment'
import { NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { useParams } from '@/core/navigation'
import { currentJourney, RegisterFlowService } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'

import { openPaymentFacts, PaymentInfoView } from '../components/facts'
import { goHome } from '../places'

function payAgain() {
  const { carrierId, carrierPlanId, carrierProductId, ...journey } = currentJourney()
  return RegisterFlowService.journeyStart({
    insurerKey: carrierId,
    planId: carrierPlanId,
    productId: carrierProductId,
    subCategoryId: journey.carrierProductSubCategory,
    categoryId: journey.carrierProductCategory,
  })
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
        { title: I18n.payAgain, onPress: () => void payAgain() },
        { title: I18n.contactHotline, onPress: callHotline },
        { title: I18n.backToHome, onPress: goHome, look: 'plain' },
      ]}
    >
      <PaymentInfoView facts={openPaymentFacts(result)} />
    </NoticePage>
  )
}
