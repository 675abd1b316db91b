import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { DataRow, NoticePage } from '@/components'
import { fmtDong } from '@/core/amount'
import { I18n, useLanguage } from '@/i18n'
import { Colors } from '@/theme'

import { openHeldStage, RegisterFlowService } from '../journey/service'
import { useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'

function leave() {
  void RegisterFlowService.discardProposal()
  openProductList()
}

/** What is known of the insured person has changed what the policy pays. */
export default function ChangeSumAssuredScreen() {
  useLanguage()
  const { newMainProductPremium, newSumInsured } = useJourney()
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
      <DataRow label={I18n.mainProduct} value={fmtDong(newMainProductPremium)} kind="amount" />
      <DataRow label={I18n.sumAssured} value={fmtDong(newSumInsured)} kind="amount" color={Colors.Orange} />
    </NoticePage>
  )
}
