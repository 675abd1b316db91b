import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Shadows, Sizes } from '@/theme'

import { Press } from './Press'

interface CardProps {
  /** The colour of a line around the card, which sets it off from the others. */
  edge?: string
  /** A card that is filled in stands wider around its fields. */
  isForm?: boolean
  /** Rows bring their own room above and below. */
  isList?: boolean
  onPress?: () => void
  /** What a press opens. */
  name?: string
  /** Ends the card from edge to edge, such as a `FootBar`. */
  foot?: ReactNode
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A sheet of paper on the ground. */
export function Card({ edge, isForm, isList, onPress, name, foot, style, children }: CardProps) {
  const look = [
    styles.card,
    isForm && styles.form,
    isList && styles.list,
    edge !== undefined && { borderWidth: 1, borderColor: edge },
    style,
  ]
  const content = (
    <>
      {children}
      {foot && <View style={[styles.foot, isList && styles.footOfList]}>{foot}</View>}
    </>
  )
  if (!onPress) return <View style={look}>{content}</View>
  return (
    <Press name={name} onPress={onPress} style={look}>
      {content}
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
  foot: {
    margin: -Sizes.Medium,
    marginTop: Sizes.Medium,
    borderBottomLeftRadius: Sizes.SemiLarge,
    borderBottomRightRadius: Sizes.SemiLarge,
    overflow: 'hidden',
  },
  footOfList: { marginTop: 0, marginBottom: -Sizes.ExtraLight },
  form: { padding: Sizes.SemiLarge, gap: Sizes.Medium },
})
