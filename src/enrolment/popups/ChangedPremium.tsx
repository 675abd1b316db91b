import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { MessageDialog } from '@/components'
import { fmtDong } from '@/core/amount'
import { ProductIdEnum } from '@/core/products'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

import { comparisonOf } from '../changes/comparisons'
import { Figures } from '../changes/Figures'
import { useJourney } from '../journey/state'
import { VehicleTotal } from '../price/VehicleTotal'

/** Why the price has changed, and from what to what. */
export default function ChangedPremiumMoreInfoModal({
  visible,
  onAnswer,
}: QuestionProps<'ChangedPremiumMoreInfoModal'>) {
  useLanguage()
  const journey = useJourney()
  const { title, text, cancel, boxes } = comparisonOf(journey)
  const agree = () => onAnswer('agree')
  return (
    <MessageDialog
      visible={visible}
      picture={premiumChangedLogo}
      title={I18n[title]}
      text={I18n[text]}
      answers={[
        { title: I18n.okIAgree, onPress: agree },
        { title: I18n[cancel], onPress: () => onAnswer('cancel'), look: 'plain' },
      ]}
      onClose={agree}
    >
      {journey.carrierProductId === ProductIdEnum.CTPL_CAR ? (
        <VehicleTotal told={fmtDong(journey.newPremium)} />
      ) : (
        // Nobody agrees to a price that stands below the edge.
        <Figures boxes={boxes(journey).toReversed()} />
      )}
    </MessageDialog>
  )
}
