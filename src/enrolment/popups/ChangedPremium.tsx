import { useState } from 'react'

import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { MessageDialog } from '@/components'
import { ProductIdEnum } from '@/core/products'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

import { comparisonOf, pricesOf } from '../changes/comparisons'
import { FigureRows, Figures } from '../changes/Figures'
import { useJourney } from '../journey/state'
import { VehicleParts } from '../price/VehicleParts'

/** Why the price has changed, and from what to what. Users needn't look for the price that they agree to. */
export default function ChangedPremiumMoreInfoModal({
  visible,
  onAnswer,
}: QuestionProps<'ChangedPremiumMoreInfoModal'>) {
  useLanguage()
  const journey = useJourney()
  const [isTight, setTight] = useState(false)
  const { title, text, cancel, boxes } = comparisonOf(journey)
  const isCar = journey.carrierProductId === ProductIdEnum.CTPL_CAR
  const hasPricesApart = isCar || isTight
  const agree = () => onAnswer('agree')
  return (
    <MessageDialog
      visible={visible}
      picture={premiumChangedLogo}
      title={I18n[title]}
      text={I18n[text]}
      foot={hasPricesApart && <FigureRows figures={pricesOf(journey)} />}
      onTight={() => setTight(true)}
      answers={[
        { title: I18n.okIAgree, onPress: agree },
        { title: I18n[cancel], onPress: () => onAnswer('cancel'), look: 'plain' },
      ]}
      onClose={agree}
    >
      {isCar ? (
        <VehicleParts />
      ) : (
        <Figures
          boxes={boxes(journey).map((box) => ({
            ...box,
            figures: box.figures.filter(({ isPrice }) => !isPrice || !hasPricesApart),
          }))}
        />
      )}
    </MessageDialog>
  )
}
