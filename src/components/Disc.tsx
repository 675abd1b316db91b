import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, fit } from '@/theme'

import { Sign } from './Sign'

interface DiscProps {
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
  /** A sign, a number or a picture. */
  children?: ReactNode
}

/** A round spot of colour with something small in its middle. */
export const Disc = ({ size = 20, color = Colors.Coral, style, children }: DiscProps) => (
  <View
    style={[
      styles.disc,
      { width: fit(size), height: fit(size), borderRadius: fit(size) / 2, backgroundColor: color },
      style,
    ]}
  >
    {children}
  </View>
)

/** Takes something away or closes it. */
export const CrossDisc = ({ size = 20, color }: Pick<DiscProps, 'size' | 'color'>) => (
  <Disc size={size} color={color}>
    <Sign name="cross" size={size * 0.7} strip={3.5} color={Colors.White} />
  </Disc>
)

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } })
