import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fit, Sizes } from '@/theme'

import { Cloth } from '../Cloth'
import { useEdges } from '../edges'

interface ClothBandProps {
  /** Words stand at the left: the lines come in beside them. */
  fades?: boolean
  /** Everything stands in the middle, one below the other. */
  isCentred?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The peach cloth on which a page opens; white paper lies over its foot. */
export function ClothBand({ fades, isCentred, style, children }: ClothBandProps) {
  const { top } = useEdges()
  return (
    <View
      role="banner"
      style={[styles.band, { paddingTop: top + Sizes.Regular }, isCentred && styles.centred, style]}
    >
      <Cloth fades={fades} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    paddingBottom: fit(20) + Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
  },
  centred: { alignItems: 'center', gap: Sizes.MediumNext },
})
