/*
 * Tells the user that the car was accepted and names the last day to pay. Accepting submits
 * through RegisterFlowService.
 */
import { acceptedCarImg } from '@/assets/image/vehicle'
import { Header, NoticePage } from '@/components'
import { useFormValue } from '@/forms'
import { fillHtml, I18n, useLanguage } from '@/i18n'

import { RegisterFlowService } from '../journey/service'
import { application } from '../journey/state'
import { lastDayToPay } from './expiry'

/** The insurer takes the car: now it has to be paid for. */
export default function Verified() {
  useLanguage()
  // lastDayToPay serves as the selector and reads the application's own entry. Without a date it
  // gives an empty string, which then fills the placeholder.
  const day = useFormValue(lastDayToPay, application)
  return (
    <NoticePage
      header={<Header />}
      picture={acceptedCarImg}
      title={I18n.propertyInformationIsVerifiedSuccessfully}
      text={fillHtml(I18n.congratulationsYourInformationIsApprovedByPTI, { '{date dd/mm/yyyy}': day })}
      answers={[{ title: I18n.accept, onPress: () => void RegisterFlowService.submitFormField() }]}
    />
  )
}
