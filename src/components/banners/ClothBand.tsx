import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fit, getCustomStatusBarHeight, Sizes } from '@/theme'

import { Cloth } from '../Cloth'

interface ClothBandProps {
  /** Words stand at the left: the lines come in beside them. */
  fades?: boolean
  /** Everything stands in the middle, one below the other. */
  isCentred?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The peach cloth on which a page opens; white paper lies over its foot. */
export const ClothBand = ({ fades, isCentred, style, children }: ClothBandProps) => (
  <View role="banner" style={[styles.band, isCentred && styles.centred, style]}>
    <Cloth fades={fades} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  band: {
    paddingTop: getCustomStatusBarHeight() + Sizes.Regular,
    paddingBottom: fit(20) + Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
  },
  centred: { alignItems: 'center', gap: Sizes.Light },
})
