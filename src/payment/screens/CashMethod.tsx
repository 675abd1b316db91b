/*
 * Explains in three numbered steps how to pay in cash at a counter, under a header whose back
 * button depends on the enrolment journey. It takes no parameters and keeps no state of its own.
 */
import { cashBannerImg } from '@/assets/image/cash-method'
import { payAtPostLogoImg } from '@/assets/image/payment-logo'
import { OfflineSettingService } from '@/backend'
import { Button, Screen } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { EnrolmentHeader, useJourney } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'

import { MethodNote, NumberedSteps, WidePicture } from '../components/guide'

/**
 * Sets a flag through the settings service and does not navigate, so the user stays on this page.
 */
const tellOfLater = () =>
  OfflineSettingService.updateIsShowingUnderWriting({ isShowPopupUnderComntruction: true })

/** How to pay at a counter. */
export default function CashMethod() {
  useLanguage()
  // The header asks the opposite question, hence the negation: when the journey forbids going
  // back, `isHiddenBack` is true.
  const { isBackAllowed } = useJourney()
  return (
    <Screen
      header={<EnrolmentHeader isSupport isHiddenBack={!isBackAllowed} onBackPress={globalGoBack} />}
      foot={<Button title={I18n.viewAllPaymentLocations} onPress={tellOfLater} />}
    >
      <MethodNote logo={payAtPostLogoImg} title={I18n.payWithCash} note={I18n.giveCashToTheSellerAtPOS} />
      <WidePicture source={cashBannerImg} />
      <NumberedSteps
        title={I18n.followOurInstuction}
        steps={[
          [I18n.moveToAuthorizedPaymentPoints],
          [I18n.informTheCashierYouWouldLikeToPayForTAVARO24AndShowYourPaymentCode, I18n.payForTAVARO24],
          [I18n.checkPaymentInformationAndCompletePaymentWithCash, I18n.checkPaymentInformation],
        ]}
      />
    </Screen>
  )
}
