import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

interface StackProps {
  /** It opens the page, below its header. */
  isFirst?: boolean
  /** For things that are no cards, and stand further apart. */
  isWide?: boolean
  children: ReactNode
}

/** Things one below the other, mostly cards. */
export const Stack = ({ isFirst, isWide, children }: StackProps) => (
  <View style={[styles.stack, isFirst && styles.first, isWide && styles.wide]}>{children}</View>
)

const styles = StyleSheet.create({
  stack: { gap: Sizes.Regular },
  first: { marginTop: Sizes.Medium },
  wide: { gap: Sizes.SemiLarge },
})
