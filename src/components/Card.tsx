import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Shadows, Sizes } from '@/theme'

import { Press } from './Press'

interface CardProps {
  /** A card that is filled in stands wider around its fields. */
  isForm?: boolean
  /** Rows bring their own room above and below. */
  isList?: boolean
  onPress?: () => void
  /** What a press opens. */
  name?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A sheet of paper on the ground. */
export function Card({ isForm, isList, onPress, name, style, children }: CardProps) {
  const look = [styles.card, isForm && styles.form, isList && styles.list, style]
  if (!onPress) return <View style={look}>{children}</View>
  return (
    <Press name={name} onPress={onPress} style={look}>
      {children}
    </Press>
  )
}

const styles = StyleSheet.create({
  card: {
    padding: Sizes.Medium,
    borderRadius: Sizes.SemiLarge,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  list: { paddingVertical: Sizes.ExtraLight },
  form: { padding: Sizes.SemiLarge, gap: Sizes.Medium },
})
