import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fit, Sizes } from '@/theme'

import { Cloth } from '../Cloth'
import { useEdges } from '../edges'

interface ClothBandProps extends Pick<ComponentProps<typeof Cloth>, 'ground' | 'fades'> {
  /** Everything stands in the middle, one below the other. */
  isCentred?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The cloth on which a page opens; the page lies over its foot. */
export function ClothBand({ ground, fades, isCentred, style, children }: ClothBandProps) {
  const { top } = useEdges()
  return (
    <View style={[styles.band, { paddingTop: top + Sizes.Regular }, isCentred && styles.centred, style]}>
      <Cloth ground={ground} fades={fades} />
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
