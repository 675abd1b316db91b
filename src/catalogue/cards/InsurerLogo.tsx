/*
 * Puts the insurer's logo, chosen by insurer and product, in the middle of a bordered box. Its
 * label is the insurer's name, or the bare key where that name is empty, so the picture isn't left
 * without words.
 */
import { StyleSheet, View } from 'react-native'

import { getPartnerText } from '@/backend'
import { Picture } from '@/components'
import { getPartnerLogoImage } from '@/components/pictures/insurers'
import type { CataloguePlan } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

/** The mark of whoever insures, in its box. */
export const InsurerLogo = ({ plan: { insurerKey, productId } }: { plan: CataloguePlan }) => (
  <View style={styles.box}>
    <Picture
      source={getPartnerLogoImage(insurerKey, productId)}
      width={52}
      height={34}
      label={getPartnerText(insurerKey) || insurerKey}
    />
  </View>
)

/**
 * Before scaling, the box is 12 wider and 8 higher than the picture's 52 by 34, and centring
 * shares that out evenly.
 */
const styles = StyleSheet.create({
  box: {
    width: fit(64),
    height: fit(42),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Sizes.Regular,
    borderColor: Colors.AlbescentWhite,
    backgroundColor: Colors.White,
  },
})
