/*
 * Tells the customer that the premium is now another one, and shows the new amount beside the
 * person it was reckoned for. The premium and age come from the journey, the name and birthday
 * from the application's answers. Going on takes one of two ways, depending on whether the journey
 * knows a previous stage; the other answer leads to the product list.
 */
import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { NoticePage } from '@/components'
import { fmtDong } from '@/core/amount'
import { formatDay } from '@/core/day'
import { I18n, useLanguage } from '@/i18n'

import { Figures } from '../changes/Figures'
import { openHeldStage, RegisterFlowService } from '../journey/service'
import { application, useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'

/** What was entered has changed the premium. */
export default function ChangedPremiumScreen() {
  useLanguage()
  const { newPremium, newAge, previousStage } = useJourney()
  const birthday = formatDay(application.get('insuredDateOfBirth'))
  // Tested against undefined and null, not for falsiness, so that an age of 0 is still told.
  const age = newAge === undefined || newAge === null ? '' : `${newAge} ${I18n.fillYearsOld}`
  // Either part may be missing: with an age alone there are no empty brackets, and with neither
  // the text is empty.
  const person = [age, birthday && `(${birthday})`].filter(Boolean).join(' ')
  return (
    <NoticePage
      picture={premiumChangedLogo}
      title={I18n.premiumWasChangedBasedOnYourInformation}
      answers={[
        {
          title: I18n.okContinueToPurchase,
          // A renewal may begin with another price, before any stage was shown.
          onPress: () => void (previousStage ? RegisterFlowService.backCurrentProcess() : openHeldStage()),
        },
        { title: I18n.backToProductsList, onPress: openProductList, look: 'plain' },
      ]}
    >
      <Figures
        boxes={[
          {
            title: I18n.yourInformationSimilar,
            figures: [
              { label: application.get('insuredFullName') || I18n.insuredPerson, value: person },
              { label: I18n.totalPremium, value: fmtDong(newPremium), role: 'new' },
            ],
          },
        ]}
      />
    </NoticePage>
  )
}
