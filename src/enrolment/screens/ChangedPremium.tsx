import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { DataRow, NoticePage } from '@/components'
import { fmtDong } from '@/core/amount'
import { I18n, useLanguage } from '@/i18n'
import { Colors } from '@/theme'

import { RegisterFlowService } from '../journey/service'
import { useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'

/** What was entered has changed the premium. */
export default function ChangedPremiumScreen() {
  useLanguage()
  const { newPremium } = useJourney()
  return (
    <NoticePage
      picture={premiumChangedLogo}
      title={I18n.premiumWasChangedBasedOnYourInformation}
      answers={[
        {
          title: I18n.okContinueToPurchase,
          onPress: () => void RegisterFlowService.backCurrentProcess(),
        },
        { title: I18n.backToProductsList, onPress: openProductList, look: 'plain' },
      ]}
    >
      <DataRow label={I18n.totalPremium} value={fmtDong(newPremium)} kind="amount" color={Colors.Orange} />
    </NoticePage>
  )
}
