/*
 * Draws an insurer's logo in the middle of a bordered box. The shape settles the box and the
 * logo's width, and the logo's height follows from that width.
 */
import { StyleSheet, View } from 'react-native'

import { getPartnerText } from '@/backend'
import { Colors, fit, Sizes } from '@/theme'

import { Picture } from '../Picture'
import { getPartnerLogoImage } from '../pictures/insurers'

/** Marks have room around them, which may reach over the box. */
const shapes = {
  wide: { width: 64, height: 42, mark: 62 },
  square: { width: 48, height: 48, mark: 54 },
  medium: { width: 45, height: 45, mark: 54 },
  small: { width: 32, height: 32, mark: 36 },
}

interface LogoBoxProps {
  /**
   * The label is the partner's text, else this value as it is, else undefined when it is empty or
   * null.
   */
  insurer: string | null | undefined
  productId?: string | null
  shape?: keyof typeof shapes
}

/** The mark of whoever insures. */
export function LogoBox({ insurer, productId, shape = 'wide' }: LogoBoxProps) {
  // The logo keeps a ratio of 64 to 42 in any box. For `square`, a `mark` of 54 gives a height of
  // 54 * 42 / 64, about 35.4.
  const { width, height, mark } = shapes[shape]
  return (
    <View style={[styles.box, { width: fit(width), height: fit(height) }]}>
      <Picture
        source={getPartnerLogoImage(insurer, productId)}
        width={mark}
        height={(mark * 42) / 64}
        label={getPartnerText(insurer) || insurer || undefined}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Sizes.Regular,
    borderColor: Colors.AlbescentWhite,
    backgroundColor: Colors.White,
  },
})
