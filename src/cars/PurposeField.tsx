/*
 * Offers two tiles, for private and for commercial use, and adds a legal notice below them while
 * the commercial one is chosen. The value and its changes belong to the form: everything in the
 * binding but the label goes straight on to the tiles. The default label is read at each render
 * and not once at import, so it can follow the language.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { alertOctagonGrayIcon } from '@/assets/image/alert-octagon'
import { ctplCommercial, ctplNonCommercial } from '@/assets/image/vehicle'
import { ChoiceTiles, Picture, Press, Sign, Text, type FieldBinding, type FrameOptions } from '@/components'
import { Purpose_Type_Car } from '@/core/vehicles'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

const { NON_COMMERCIAL, COMMERCIAL } = Purpose_Type_Car

/** Whether a car serves a business, and what the law takes for one. */
export function PurposeField({
  label = I18n.purposeOfUsingVehicle,
  ...field
}: FieldBinding<string> & FrameOptions) {
  useLanguage()
  return (
    <View style={styles.field}>
      <ChoiceTiles
        {...field}
        label={label}
        options={[
          { id: NON_COMMERCIAL, name: I18n.nonCommercial, picture: ctplNonCommercial },
          { id: COMMERCIAL, name: I18n.commercial, picture: ctplCommercial },
        ]}
      />
      {field.value === COMMERCIAL && <DecreeNotice />}
    </View>
  )
}

/**
 * Mounted only while the commercial tile is chosen, so its state is lost with another choice and
 * it comes back unfolded.
 */
function DecreeNotice() {
  // Open means no limit of lines; folded, the text is cut after two.
  const [isOpen, setOpen] = useState(true)
  return (
    <View role="note" style={styles.notice}>
      <Picture source={alertOctagonGrayIcon} size={18} />
      <Text look="note" numberOfLines={isOpen ? undefined : 2} style={styles.words}>
        {I18n.pursuantToTheProvisionsOfClause2Article3OfDecree102020NdCp}
      </Text>
      <Press name={I18n.learnMore} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
        <Sign name={isOpen ? 'up' : 'down'} size={18} />
      </Press>
    </View>
  )
}

/**
 * The words take the width that the two icons leave, so a long text wraps between them.
 */
const styles = StyleSheet.create({
  field: { gap: Sizes.Regular },
  notice: {
    flexDirection: 'row',
    gap: Sizes.Regular,
    padding: Sizes.RegularNext,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.WildSand,
  },
  words: { flex: 1 },
})
