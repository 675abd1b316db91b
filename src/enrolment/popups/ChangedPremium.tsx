/*
 * Shows what has changed about the open journey and its price, and answers 'agree' or 'cancel'.
 * comparisonOf chooses the texts and the boxes; a car shows VehicleParts instead of boxes. When
 * the dialog reports that room is short, the prices move from the boxes to its foot, and the
 * picture may go as well. The room and the positions of the boxes arrive separately and in no
 * fixed order, so both are kept in places and showRows runs after either.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { premiumChangedLogo } from '@/assets/image/comprehensive'
import { MessageDialog } from '@/components'
import { ProductIdEnum } from '@/core/products'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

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
  // Only ever set to false. The new layout after the picture has gone therefore can't bring it
  // back and start a loop.
  const [hasPicture, setPicture] = useState(true)
  // A ref, because measurements alone needn't cause a render and showRows has to read them at
  // once.
  const places = useRef({ room: 0, tops: [] as number[] })
  const { title, text, cancel, boxes } = comparisonOf(journey)
  const isCar = journey.carrierProductId === ProductIdEnum.CTPL_CAR
  // VehicleParts is given no figures, so a car has its prices at the foot from the start. Prices
  // shown there are filtered out of the boxes, or they would appear twice.
  const hasPricesApart = isCar || isTight
  // Serves onClose as well: closing the dialog counts as agreeing.
  const agree = () => onAnswer('agree')

  /** A heading that ends what is in sight would seem to speak of the prices below it: some of its rows show, too. */
  function showRows() {
    // With a GAP of 20 and a HEADING of 60, a box that starts at 400 costs the picture if the room
    // is between 380 and 460. At 470 enough of its first row shows, and at 370 the box isn't near
    // the edge yet.
    const { room, tops } = places.current
    if (tops.some((top) => room > top - GAP && room < top + HEADING)) setPicture(false)
  }

  return (
    <MessageDialog
      visible={visible}
      picture={hasPicture ? premiumChangedLogo : undefined}
      title={I18n[title]}
      text={I18n[text]}
      foot={hasPricesApart && <FigureRows figures={pricesOf(journey)} />}
      onTight={(room) => {
        // Stored before showRows is called, which reads it in the same turn.
        places.current.room = room
        setTight(true)
        showRows()
      }}
      answers={[
        { title: I18n.okIAgree, onPress: agree },
        { title: I18n[cancel], onPress: () => onAnswer('cancel'), look: 'plain' },
      ]}
      onClose={agree}
    >
      {isCar ? (
        <VehicleParts />
      ) : (
        boxes(journey).map((box, index) => (
          <View
            key={index}
            onLayout={({ nativeEvent }) => {
              // Boxes may report in any order; some() skips the places that are still empty.
              places.current.tops[index] = nativeEvent.layout.y
              showRows()
            }}
            style={styles.box}
          >
            <Figures
              boxes={[{ ...box, figures: box.figures.filter(({ isPrice }) => !isPrice || !hasPricesApart) }]}
            />
          </View>
        ))
      )}
    </MessageDialog>
  )
}

const GAP = Sizes.SemiLarge
/** With half of the first row. */
const HEADING = fit(60)

const styles = StyleSheet.create({ box: { alignSelf: 'stretch' } })
