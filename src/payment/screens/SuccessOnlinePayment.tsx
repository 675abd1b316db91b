/*
 * Announces the new policy, shows its facts and leads on to the policies, another purchase or
 * home. The route's parameters are the payment result, and they decide picture, title and text.
 * The checkout is reported from the same result. All three buttons go through rateAnd, which gets
 * the actual step as a function.
 */
import { giftBoxSuccessImg } from '@/assets/image/gift-box'
import { shieldPerspectiveImg } from '@/assets/image/payment'
import { completedReferralProgramLogo } from '@/assets/image/referral-program'
import { NoticePage } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { openProductList } from '@/enrolment'
import { bold, fill, I18n, useLanguage } from '@/i18n'

import { reportCheckout } from '../checkout'
import { isGift, issuedPolicyFacts, PaymentInfoView } from '../components/facts'
import { goHomeAfterPurchase, goToPolicies, refreshGifts } from '../places'
import { rateAnd } from '../rating'
import type { PaymentResult } from '../records'

function buyAnother() {
  refreshGifts()
  openProductList()
}

/**
 * The order matters: a free policy gets the gift words even if there is a referrer. A paid one
 * without a referrer gets the plain words, and only the last case has a text, with the referrer's
 * name in bold.
 */
function wordsFor(result: PaymentResult) {
  const { referrerName } = result
  if (isGift(result)) return { picture: giftBoxSuccessImg, title: I18n.successfullyPurchasedTheFreePolicy }
  if (!referrerName) return { picture: shieldPerspectiveImg, title: I18n.purchasePolicySuccessfully }
  return {
    picture: completedReferralProgramLogo,
    title: I18n.youVeCompletedTheReferralProgram,
    text: fill(I18n.yourFriendWillAlsoBeRewarded, { '{name}': bold(referrerName) }),
  }
}

/** The policy is there, bought or as a gift. */
export default function SuccessOnlinePayment() {
  useLanguage()
  const result = useParams<'PaymentSuccess'>()
  const { policyNumber } = result
  // Runs once per mount, so drawing the page again doesn't report the purchase again.
  useEffectOnce(() => void reportCheckout(result))
  return (
    <NoticePage
      {...wordsFor(result)}
      answers={[
        {
          title: I18n.viewYourPoliciesTravel,
          onPress: rateAnd(() => goToPolicies({ stage: 'active', policyNumber })),
        },
        { title: I18n.getAnotherPolicyTravel, onPress: rateAnd(buyAnother) },
        { title: I18n.backToHomeScreenTravel, onPress: rateAnd(goHomeAfterPurchase), look: 'second' },
      ]}
    >
      <PaymentInfoView facts={issuedPolicyFacts(result)} />
    </NoticePage>
  )
}
