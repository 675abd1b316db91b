import { shieldPerspectiveImg } from '@/assets/image/payment'
import { completedReferralProgramLogo } from '@/assets/image/referral-program'
import { NoticePage } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { steps } from '@/core/steps'
import { currentJourney } from '@/enrolment'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { getSubCategoryIdByProductId, navigationToPlanDetail } from '@/plan'

import { reportCheckout } from '../checkout'
import { issuedPolicyFacts, PaymentInfoView } from '../components/facts'
import { goHomeAfterPurchase, goToPolicies } from '../places'
import { rateAnd } from '../rating'

function openProductList() {
  const { carrierPlanId = '', carrierProductId = '', carrierProductSubCategory } = currentJourney()
  const subCategoryId =
    carrierProductSubCategory || getSubCategoryIdByProductId(carrierPlanId, carrierProductId)
  void steps.getAllItemB1G1()
  navigationToPlanDetail({ subCategoryId, isBrowsing: true })
}

/** The policy is there. */
export default function SuccessOnlinePayment() {
  useLanguage()
  const result = useParams<'PaymentSuccess'>()
  const { policyNumber, referrerName } = result
  useEffectOnce(() => void reportCheckout(result))
  const words = referrerName
    ? {
        picture: completedReferralProgramLogo,
        title: I18n.youVeCompletedTheReferralProgram,
        text: fill(I18n.yourFriendWillAlsoBeRewarded, { '{name}': bold(referrerName) }),
      }
    : { picture: shieldPerspectiveImg, title: I18n.purchasePolicySuccessfully }
  return (
    <NoticePage
      {...words}
      answers={[
        {
          title: I18n.viewYourPoliciesTravel,
          onPress: rateAnd(() => goToPolicies({ stage: 'active', policyNumber })),
        },
        { title: I18n.getAnotherPolicyTravel, onPress: rateAnd(openProductList) },
        { title: I18n.backToHomeScreenTravel, onPress: rateAnd(goHomeAfterPurchase), look: 'second' },
      ]}
    >
      <PaymentInfoView facts={issuedPolicyFacts(result)} />
    </NoticePage>
  )
}
