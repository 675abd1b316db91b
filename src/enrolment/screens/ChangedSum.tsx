import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { Notice, NoticePage, Picture, Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'

import { figuresOfSum } from '../changes/comparisons'
import { Figures } from '../changes/Figures'
import { openHeldStage, RegisterFlowService } from '../journey/service'
import { application, useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'

function leave() {
  void RegisterFlowService.discardProposal()
  openProductList()
}

/** What is known of the insured person has changed what the policy pays. */
export default function ChangeSumAssuredScreen() {
  useLanguage()
  const figures = figuresOfSum(useJourney(), application.get('annualPremium'))
  return (
    <NoticePage
      picture={premiumChangedLogo}
      title={I18n.thisProductInformationHasBeenUpdated}
      text={I18n.thisIsBecauseOfTheInsuredPersonInformationIsChanged}
      answers={[
        { title: I18n.okIAgree, onPress: openHeldStage },
        { title: I18n.backToProductList, onPress: leave, look: 'plain' },
      ]}
    >
      <Figures boxes={[{ title: I18n.newInformation, figures }]} />
      <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
        <Text look="note">{I18n.theBenefitWillChangeBasedOnInsuredPersonInformation}</Text>
      </Notice>
    </NoticePage>
  )
}
